namespace duzero.sdk;

/// <summary>Another game by the same developer, advertised inside this one. Images are URLs.</summary>
public sealed class PromoGameOb
{
    public string name = "";
    public string pkg = "";
    public string appid = "";
    public string icons = "";

    /// <summary>Horizontal ad image, 556 × 256 pixels.</summary>
    public string imgH = "";

    /// <summary>Vertical ad image, 256 × 292 pixels.</summary>
    public string imgV = "";
    public string link = "";
    public string des = "";
    public List<string> listImgs = [];
    public List<Sprite?> ListTT = [];

    public void setImg(string img)
    {
        icons = img;
        listImgs = [.. img.Split(',')];
    }

    public string getImg(int idx) => listImgs.ElementAtOrDefault(idx) ?? "";
    public string getImgs() => icons;
}
