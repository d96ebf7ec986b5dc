namespace EmberWilds;

/// <summary>The holiday event: candy is its money and its score.</summary>
public partial class HolidayActivityObj : ShopEvent
{
    private const int PaidGifts = 0,
        TotalOfPurchases = 1;
    private const int CandyOfHorn = 100;

    public bool curHolidayActivityOpenState
    {
        get => IsOpen;
        set => IsOpen = value;
    }
    public string curHolidayActivityName => Title;
    public string curHolidayActivityId => Id;
    public DateTime curHolidayActivityStartTime => StartTime;
    public DateTime curHolidayActivityEndTime => EndTime;

    public int curHolidayCandyCount;

    /// <summary>All candy that the event has brought the player, including what he has spent.</summary>
    public ref int CandyScore => ref curHolidayCandyCount;

    public override int Score => CandyScore;

    /// <summary>Counted only if the server rewards the total of all purchases.</summary>
    public int curTotalChargeCount;

    /// <inheritdoc cref="curTotalChargeCount"/>
    public ref int YuanPaid => ref curTotalChargeCount;
    public bool holidayGiftBagRedDot,
        holidayQuestRedDot;

    /// <summary>What the event rewards: 0 = single purchases, 1 = their total, -1 = neither.</summary>
    public int chargeType = -1;

    public void check_holiday_one_quest_progress(int questKind, int count)
    {
        if (!CountQuests(questKind, count))
            return;
        holidayQuestRedDot = true;
        Announce.To(() => UpdatePanel(QuestPage));
    }

    public List<HolidayQuestObj> getQuestObjListByType(int type) =>
        holidayQuestListObj.FindAll(q => q.Record.type == type);

    public bool checkDoCharge(string yuan) => chargeType == PaidGifts && CountPurchase(yuan);

    public void checkAccumulateCharge(int yuan)
    {
        if (!IsOpen || chargeType != TotalOfPurchases)
            return;
        YuanPaid += yuan;
        SaveUtil.saveHolidayCandyChargeData();
        holidayTotalChargeObj.ForEach(r => r.NoteIfReached());
        Announce.To(() => UpdatePanel(PaidPage));
    }

    public void AddCandyScore(int score)
    {
        CandyScore += score;
        SaveUtil.saveHolidayCandyChargeData();
        UploadScore(CandyScore);
    }

    /// <summary>Called for each item of a gift. Only animal horns count, each as <see cref="CandyOfHorn"/> candies.</summary>
    public void AddCandyScore(CollectObj collectObj)
    {
        if (IsOpen && collectObj.Record is { type: ItemKind.Spendable, pb_key: ItemKey.AnimalHorn })
            AddCandyScore(collectObj.count * CandyOfHorn);
    }

    public void checkHolidayActivityRedDot()
    {
        holidayGiftBagRedDot = HasGift || holidayTotalChargeObj.Exists(r => r.CanReceive());
        holidayQuestRedDot = HasQuestReward;
    }

    public override bool GetRodDotBuyType(int dot, bool recounts)
    {
        if (recounts)
            checkHolidayActivityRedDot();
        return dot switch
        {
            EventDot.Anywhere => holidayGiftBagRedDot || holidayQuestRedDot,
            EventDot.Gifts => holidayGiftBagRedDot,
            EventDot.Quests => holidayQuestRedDot,
            _ => false,
        };
    }
}
