/*
 * Shows the news in a scrolling list on the title. ui_news_btn_click opens the window with the
 * spinner and asks for the news; the answer goes to uiOpenNews, a failure to MissNews. uiOpenNews
 * rebuilds the list from nothing, and addNewsItemPrefabToGrid places each row below the last with
 * curHeight and lastWidth, so the rows must be added in order.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class MainGame_1
{
    public SceneObject uiNewsMain,
        newsItemPb,
        noNews;
    public Button uiNewsCloseBtn,
        ui_news_btn;
    public ScrollView newsScrollView;
    public SceneObject? uiNewsGrid,
        newsGrid;
    public List<UI_News_Item> newsItemList = [];

    /// <summary>The top of the last row.</summary>
    public int curHeight;

    /// <summary>The height of the last row.</summary>
    public int lastWidth;

    public void ui_news_btn_click(SceneObject? button)
    {
        uiNewsMain.Active = true;
        OpenWindows.Add(uiNewsCloseBtnClick);
        showUiLoadingAnim();
        // An old NoAnswer would make OfferNewLogin hide the spinner again while the enter key is
        // hidden.
        if (loadingTxt.Text == NoAnswer)
            loadingTxt.Text = "";
        MyHttpUtil.getLoginNews(uiOpenNews, MissNews);
    }

    /// <summary>Closes the news when no answer has come.</summary>
    private void MissNews()
    {
        // The failure can be reported after the player has left the title.
        if (HasLeft)
            return;
        hideUiLoadingAnim();
        uiNewsCloseBtnClick();
        // Keeps a message that the login has written meanwhile.
        if (loadingTxt.Text.Length == 0)
            loadingTxt.Text = NoAnswer;
    }

    public void uiOpenNews(JsonElement news)
    {
        if (HasLeft)
            return;
        newsItemList.ForEach(Remove);
        newsItemList.Clear();
        (curHeight, lastWidth) = (0, 0);
        hideUiLoadingAnim();
        var all = news.EnumerateArray().Select(one => one.As<NewsOne>()).ToList();
        noNews.Active = all.Count == 0;
        if (all.Count > 0)
        {
            uiNewsMain.Active = true;
            OpenWindows.Add(uiNewsCloseBtnClick);
        }
        for (int i = 0; i < all.Count; i++)
            addNewsItemPrefabToGrid(all[i], i);
        newsScrollView.ScrollToStart();
    }

    public void addNewsItemPrefabToGrid(NewsOne newsOne, int i)
    {
        const int Gap = 10;
        var row = newsItemPb.Clone(newsScrollView.Object).Get<UI_News_Item>();
        newsItemList.Add(row);
        row.init(newsOne);
        row.Object.Get<Widget>().Place = null; // otherwise a new screen size would put all rows in the same place
        // Rows of height 100 and 60 get the tops 0 and -110, and their middles lie at -50 and -140
        // from the area's upper edge.
        curHeight -= lastWidth + (i > 0 ? Gap : 0);
        lastWidth = (int)row.bg.Height;
        row.Object.LocalPosition = new(
            newsScrollView.Area.Middle.X,
            newsScrollView.Area.High.Y + curHeight - lastWidth / 2f
        );
    }

    public void uiNewsCloseBtnClick(SceneObject? button = null)
    {
        uiNewsMain.Active = false;
        OpenWindows.Remove(uiNewsCloseBtnClick);
    }
}
