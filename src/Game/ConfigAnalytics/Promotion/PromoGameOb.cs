namespace duzero.sdk;

/// <summary>Another game of the maker that is advertised inside this one. Pictures are addresses.</summary>
public sealed class PromoGameOb
{
    public string name = "";
    public string pkg = "";
    public string appid = "";
    public string icons = "";

    /// <summary>Advertising pictures: 556 × 256 and 256 × 292.</summary>
    public string imgH = "", imgV = "";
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
