/*
 * Shows one news entry with its heading, text and optional link, and makes the background high
 * enough for them. init fills the row and has Caption decide whether this platform gets the link;
 * a click opens the address of the entry that init stored last.
 */
using System.Globalization;

namespace EmberWilds;

public partial class UI_News_Item : Component
{
    private const int WidthOfSign = 20;
    private const float HeadHeight = 58,
        LinkHeight = 30;

    public Label news_name,
        news_desc,
        url;
    public Image bg;
    public NewsOne newsOne;

    protected override void Start() => url.OnClick(btnUrlClick);

    public void init(NewsOne newsOne)
    {
        this.newsOne = newsOne;
        news_name.Text = newsOne.title;
        news_desc.Text = newsOne.content;
        url.Text = Caption(newsOne.url_title, Registry.DeviceType);
        if (!int.TryParse(newsOne.height, CultureInfo.InvariantCulture, out int height))
            Log.Warn($"news \"{newsOne.title}\": \"{newsOne.height}\" is no height");
        // The entry's own height can only enlarge the row: a text of 100 with a link needs 58 +
        // 100 + 30 = 188, so "150" gives 188 and "250" gives 250. An unreadable height counts as
        // 0.
        float needed = HeadHeight + news_desc.TextSize.Y + (url.Text.Length > 0 ? LinkHeight : 0);
        bg.Place = bg.Place! with { Height = MathF.Max(height, needed) };
        bg.Arrange();
        url.Width = url.Text.Length == 0 ? 0 : WidthOfSign * newsOne.url_title.Length;
    }

    /// <summary>
    /// "android_Shop" gives "Shop" on android and "" elsewhere, which hides the link.
    /// </summary>
    public static string Caption(string title, Device_Type device)
    {
        const string Android = "android_",
            Ios = "ios_";
        if (title.Contains(Android))
            return device == Device_Type.android ? title[Android.Length..] : "";
        if (title.Contains(Ios))
            return device == Device_Type.ios ? title[Ios.Length..] : "";
        return title;
    }

    public void btnUrlClick(SceneObject? button) => WebPage.Open(newsOne.url);
}
