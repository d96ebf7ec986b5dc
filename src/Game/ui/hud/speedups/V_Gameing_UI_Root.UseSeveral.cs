/*
 * Runs the window in which the player picks how many copies of one speed-up item to spend on a
 * running wait. openUseMore stores the item and the kind of wait and works out the maximum; the
 * minus and plus buttons and the bar then change curUseMoreCount, and updateUseMoreTxt redraws the
 * texts from it. The use button passes item and count on to Wait.Shorten and closes the window.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public int curUseMoreCount;

    public int curUseMoreMaxCount;

    /// <summary>How many seconds one of the items saves; 0 for an item that saves no time.</summary>
    public int curOneSpeedSecond;

    /// <summary>The kind of <see cref="Wait"/> on which items are used.</summary>
    public int curTimerUseType = Wait.Research;

    public SceneObject useMoreMain;
    public ItemPlace use_more_place;
    public Image use_more_item_icon,
        use_more_item_rarity;
    public Label use_more_item_name,
        use_more_item_count_txt,
        use_more_item_time_txt;

    public Bar use_more_item_pro;

    public Button useMoreCloseBtn;

    public Button useMoreDelBtn;

    public Button useMoreAddBtn;

    public Button useMoreBtn;

    private CollectObj? _usedSeveral;

    /// <param name="waitKind">A kind of <see cref="Wait"/>.</param>
    public void openUseMore(CollectObj item, int waitKind)
    {
        Audio_Util.Play("ui_alert");
        (_usedSeveral, curTimerUseType) = (item, waitKind);
        use_more_item_name.Text = item.Record.name;
        use_more_item_icon.Art = ItemPictures.Icon(item);
        use_more_item_rarity.Art = ItemPictures.BagFrame(item.Record.rarity);
        curOneSpeedSecond = (int)item.Record.value2;
        // Starts at the maximum. With 1000 seconds left, a 300-second item and 5 in the bag, both
        // become 3; with 200 seconds left both become 0, and the method returns below before the
        // window is shown.
        curUseMoreCount = curUseMoreMaxCount = Wait.Of(waitKind).MostWithoutWaste(item);
        updateUseMoreTxt();
        if (curUseMoreCount == 0)
        {
            Announce.Toast("无需再使用多个，只需1个即可完成", seconds: 3);
            return;
        }
        useMoreMain.Active = true;
        use_more_item_pro.Value = 1;
        OpenWindows.Add(useMoreCloseBtnClick);
    }

    public void useMoreCloseBtnClick(SceneObject? btn = null)
    {
        OpenWindows.Remove(useMoreCloseBtnClick);
        useMoreMain.Active = false;
    }

    public void useMoreDelBtnClick(SceneObject? btn) => StepUseCount(step: -1);

    public void useMoreAddBtnClick(SceneObject? btn) => StepUseCount(step: 1);

    public void useMoreSliderChangeValue()
    {
        // Rounds up: with a maximum of 4, a bar at 0.3 gives 1.2 and so 2 items. Math.Max covers a
        // bar at 0.
        curUseMoreCount = Math.Max(1, (int)MathF.Ceiling(use_more_item_pro.Value * curUseMoreMaxCount));
        updateUseMoreTxt();
    }

    public void updateUseMoreTxt()
    {
        // Casting first makes the product a double, so a large count times a long item can't
        // overflow an int.
        string saved = ClacUtil.DurationText((double)curUseMoreCount * curOneSpeedSecond);
        use_more_place.Show(_usedSeveral!, curUseMoreCount);
        use_more_item_count_txt.Text =
            $"{LangUtil.getStr("使用数量:")} {curUseMoreCount}/{curUseMoreMaxCount}";
        use_more_item_time_txt.Text = $"{LangUtil.getStr("加速时间:")} {saved}";
    }

    public void useMoreBtnClick(SceneObject? btn)
    {
        if (curUseMoreCount == 0)
        {
            Announce.Toast("至少使用1个", seconds: 1);
            return;
        }
        useTimerItemNow(_usedSeveral!, curUseMoreCount);
        if (Registry.ChosenSpeedUp is { Object.Exists: true } row)
            row.updateBtn();
        Audio_Util.Play("ui_science_select");
        useMoreCloseBtnClick();
    }

    /// <summary>
    /// Builds the wait anew at the click, so Shorten judges by the time left now and not by that at
    /// opening.
    /// </summary>
    public void useTimerItemNow(CollectObj item, int count) => Wait.Of(curTimerUseType).Shorten(item, count);

    private void WireUseSeveral()
    {
        useMoreCloseBtn.OnClick(useMoreCloseBtnClick);
        useMoreDelBtn.OnClick(useMoreDelBtnClick);
        useMoreAddBtn.OnClick(useMoreAddBtnClick);
        useMoreBtn.OnClick(useMoreBtnClick);
        new AmountKeys(useMoreDelBtn.Object, useMoreAddBtn.Object).Follow(
            () => curUseMoreCount,
            () => curUseMoreMaxCount
        );
        use_more_item_pro.Changed = useMoreSliderChangeValue;
    }

    private void StepUseCount(int step)
    {
        // Math.Clamp throws when its upper limit lies below the lower one, as 0 would below 1, and
        // the division further down needs a maximum above 0.
        if (curUseMoreMaxCount == 0)
            return;
        curUseMoreCount = Math.Clamp(curUseMoreCount + step, 1, curUseMoreMaxCount);
        Audio_Util.Play("ui_click");
        use_more_item_pro.Value = (float)curUseMoreCount / curUseMoreMaxCount;
        updateUseMoreTxt();
    }
}
