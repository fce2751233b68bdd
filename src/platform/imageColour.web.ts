/** The browser draws the picture as a single spot. */
export const imageColour = (address: string): Promise<string> =>
  new Promise((resolve, reject) => {
    const picture = new Image();
    picture.crossOrigin = "anonymous";
    picture.onerror = () => reject(new Error("The picture could not be loaded"));
    picture.onload = () => {
      const canvas = document.createElement("canvas");
      canvas.width = canvas.height = 8;
      const paper = canvas.getContext("2d");
      if (!paper) return reject(new Error("The browser draws no pictures"));
      paper.drawImage(picture, 0, 0, 8, 8);
      const { data } = paper.getImageData(0, 0, 8, 8);
      const mean = [0, 1, 2].map((part) => {
        const values = data.filter((_, place) => place % 4 === part);
        return Math.round(values.reduce((sum, value) => sum + value, 0) / values.length);
      });
      resolve(`#${mean.map((value) => value.toString(16).padStart(2, "0")).join("")}`);
    };
    picture.src = address;
  });
