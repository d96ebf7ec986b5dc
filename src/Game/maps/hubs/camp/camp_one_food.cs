namespace EmberWilds;

/// <summary>A plot of the camp. It yields a unit an hour, which the player harvests with the search button.</summary>
public class camp_one_food : PlayerZone
{
    private const int MostUnits = 48,
        Harvestable = 3,
        SownStep = 1,
        HalfGrownStep = 2,
        RipeStep = 3;

    public int food_type = PlotType.Tomatoes;
    public int gruop_idx;

    public int food_count;

    /// <summary>Null for barrels and wood piles.</summary>
    public SceneObject? empty_img;
    public SceneObject? full_img_1;
    public SceneObject? full_img_2;
    public SceneObject full_img_3;

    /// <summary>Whether the player stands at the plot, and it had something to harvest when he came.</summary>
    public bool isInArea;

    /// <summary><see cref="Harvestable"/>, or 0 if there is nothing to harvest.</summary>
    public int show_btn_type;

    public DateTime lastGetTime;

    private PlotKind Kind => PlotKind.Of(food_type);

    public void updateCount(int foodCount, DateTime lastGetTime)
    {
        (this.food_count, this.lastGetTime) = (Math.Min(foodCount, MostUnits), lastGetTime);
        show_btn_type = foodCount > 0 ? Harvestable : 0;
        ShowCrop();
    }

    public void showStep(int step)
    {
        empty_img?.Active = step == 0;
        full_img_1?.Active = step == SownStep;
        full_img_2?.Active = step == HalfGrownStep;
        full_img_3.Active = step == RipeStep;
    }

    /// <returns>How many items went into the bag. The caller has to save the bag.</returns>
    /// <param name="isOneKey">Not used.</param>
    public int oprateNow(bool isOneKey = false)
    {
        if (show_btn_type != Harvestable)
            return 0;
        if (Kind.IsSown)
            Announce.Toast("收获完成，已播种，1小时后可再次收获");
        if (WithdrawKey())
            isInArea = false;
        if (food_count == 0)
            return 0;

        int items = food_count * Kind.ItemsAnHour;
        Registry.Account.SeasonQuests.CountDeed(Kind.PassQuest);
        Registry.Player.Bag.pickItem(
            new CollectObj(Kind.Item, items),
            isTold: true,
            isSaveNow: false,
            goesToFrontOfBag: true,
            PlayerItemListObj.NotInServerLog
        );
        // This saves the present time as the time of the harvest
        SaveUtil.saveCampFoodInfo(food_type, gruop_idx);
        (food_count, lastGetTime) = (0, Registry.ServerNow);
        ShowCrop();
        return items;
    }

    protected override void FixedUpdate()
    {
        bool isAsked = Registry.IsSearchPressed || Registry.IsWaterPressed || Registry.IsPestControlPressed;
        if (isInArea && isAsked && oprateNow() > 0)
            SaveUtil.SavePlayerItemList();
    }

    protected override void PlayerEnters()
    {
        if (food_count == 0)
        {
            TellWait();
            return;
        }
        isInArea = true;
        Registry.SearchSpotsInReach++;
        Registry.Hud.showBtnSearch();
        Announce.Toast(Kind.Ripe, seconds: 1);
    }

    protected override void PlayerLeaves()
    {
        if (isInArea && show_btn_type == Harvestable)
            WithdrawKey();
        isInArea = false;
    }

    /// <returns>Whether the button is hidden now, since no other plot offers it.</returns>
    private static bool WithdrawKey()
    {
        Registry.SearchSpotsInReach = Math.Max(0, Registry.SearchSpotsInReach - 1);
        if (Registry.SearchSpotsInReach > 0)
            return false;
        Registry.Hud.hideBtnSearch();
        return true;
    }

    private void ShowCrop()
    {
        if (Kind.IsSown)
            showStep(food_count > 0 ? RipeStep : SownStep);
        else
            full_img_3.Active = food_count > 0;
    }

    private void TellWait()
    {
        if (Kind.Growing is not { } growing)
            return;
        double seconds = Math.Max(0, (lastGetTime.AddHours(1) - Registry.ServerNow).TotalSeconds);
        Announce.Toast(
            LangUtil.getStr(growing) + ClacUtil.DurationText(seconds) + LangUtil.getStr("后可收获"),
            seconds: 1
        );
    }
}
