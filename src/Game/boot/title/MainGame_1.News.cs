using System.Text.Json;

namespace EmberWilds;

// What the operator has to say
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

    /// <summary>Top of the last row.</summary>
    public int curHeight;

    /// <summary>Height of the last row.</summary>
    public int lastWidth;

    public void ui_news_btn_click(SceneObject? button)
    {
        uiNewsMain.Active = true;
        OpenWindows.Add(uiNewsCloseBtnClick);
        showUiLoadingAnim();
        if (loadingTxt.Text == NoAnswer)
            loadingTxt.Text = "";
        MyHttpUtil.getLoginNews(uiOpenNews, MissNews);
    }

    /// <summary>No answer came. A login that is under way has more to say than this.</summary>
    private void MissNews()
    {
        if (HasLeft)
            return;
        hideUiLoadingAnim();
        uiNewsCloseBtnClick();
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

    /// <summary>Each row lies below the one before; rows are as high as their text asks for.</summary>
    public void addNewsItemPrefabToGrid(NewsOne newsOne, int i)
    {
        const int Gap = 10;
        var row = newsItemPb.Clone(newsScrollView.Object).Get<UI_News_Item>();
        newsItemList.Add(row);
        row.init(newsOne);
        row.Object.Get<Widget>().Place = null; // or a new size of the screen would put all rows on one spot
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
