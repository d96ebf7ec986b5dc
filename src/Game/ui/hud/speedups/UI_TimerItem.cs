/*
 * Shows one speed-up item as a row in the list for a wait. init fills in the fixed parts and wires
 * the buttons, and updateBtn redraws what depends on the item's count and on the wait. One button
 * uses a single item at once, the other opens the window for using several. The wait is looked up
 * by timer_type at each read, so the row keeps no state of it.
 */
namespace EmberWilds;

public class UI_TimerItem : Component
{
    public CollectObj? collectObj;

    public ref CollectObj? Item => ref collectObj;

    /// <summary>The <see cref="Wait"/> that the item would shorten.</summary>
    public int timer_type;
    public Image frame,
        icon;
    public Label title,
        saving,
        count;
    public Button useOneBtn;

    public Button useMoreBtn;

    public SceneObject usedUp;

    private Wait? ShownWait => Wait.Find(timer_type);
    /// <summary>
    /// False if no wait is found, so a missing wait doesn't refuse the button.
    /// </summary>
    private bool IsNoneNeeded => ShownWait is { NeedsItems: false };

    public void init(CollectObj collectObj, int waitKind)
    {
        (this.Item, this.timer_type) = (collectObj, waitKind);
        var item = collectObj.Record;
        frame.Art = ItemPictures.BagFrame(item.rarity);
        icon.Art = ItemPictures.Icon(item.imgId);
        title.Text = LangUtil.getStr(item.name);
        title.Tint = Util.getColor32ByRarity(item.rarity);
        saving.Text = $"[4CE51B]{Duration((int)item.value2)}[-]";
        useOneBtn.OnClick(useOneClick);
        useMoreBtn.OnClick(useMoreClick);
        useOneBtn.RefusesWhile(() => IsNoneNeeded, redraw: updateBtn);
        useMoreBtn.RefusesWhile(() => ShownWait?.MostWithoutWaste(collectObj) == 0, redraw: updateBtn);
        updateBtn();
    }

    public void updateBtn()
    {
        count.Text = $"x{Item!.count}";
        useOneBtn.Object.Active = Item.count > 0;
        // Hidden if the wait needs no items at all. If it needs some but MostWithoutWaste is 0,
        // the button stays and its text says that one is enough.
        useMoreBtn.Object.Active = Item.count > 0 && !IsNoneNeeded;
        usedUp.Active = Item.count == 0;
        useOneBtn.Text = LangUtil.getStr(IsNoneNeeded ? "无需使用" : "使用");
        useMoreBtn.Text = LangUtil.getStr(ShownWait?.MostWithoutWaste(Item) == 0 ? "只需1个" : "批量使用");
    }

    public void useOneClick(SceneObject? btn)
    {
        if (!DemandOne())
            return;
        Audio_Util.Play("ui_science_select");
        Registry.Hud.useTimerItemNow(Item!, count: 1);
        // The end of the wait closes the list, so the row may be gone
        if (Object.Exists)
            updateBtn();
    }

    public void useMoreClick(SceneObject? btn)
    {
        if (!DemandOne())
            return;
        Audio_Util.Play("ui_click");
        // Set before the window opens, so that this row can already be found through the Registry.
        Registry.ChosenSpeedUp = this;
        Registry.Hud.openUseMore(Item!, timer_type);
    }

    /// <summary>
    /// Whole division drops the remainder: 1800 seconds show as 30 minutes, 3600 as 1 hour, and
    /// 5400 also as 1 hour.
    /// </summary>
    private static string Duration(int seconds) =>
        seconds >= TimeSpan.SecondsPerHour
            ? LangUtil.getStr("{0}小时", $"{seconds / TimeSpan.SecondsPerHour}")
            : LangUtil.getStr("{0}分钟", $"{seconds / TimeSpan.SecondsPerMinute}");

    /// <summary>
    /// The buttons are hidden at a count of 0 only when updateBtn runs, so a tap can still arrive
    /// after the last item has gone.
    /// </summary>
    private bool DemandOne()
    {
        if (Item!.count > 0)
            return true;
        Announce.Toast("道具已耗尽", seconds: 1);
        return false;
    }
}
