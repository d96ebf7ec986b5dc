/*
 * Loads the shelter's level, its survivors and the last claimed milestone from the save, and
 * derives from the level the record of what the shelter needs. initBaseCity reads the numbers
 * first, because the record and the count of free survivors are both worked out from them. A
 * level-up raises and saves the level, rebuilds the record and then tells quests, event and rank.
 */
namespace EmberWilds;

public partial class SysObj
{
    public int curBaseCityLevel,
        curBaseCityRewardGetLevel,
        curBaseCitySurvivorCount;

    public ref int ClaimedShelterMilestone => ref curBaseCityRewardGetLevel;

    public ref int ShelterLevel => ref curBaseCityLevel;

    public ref int Survivors => ref curBaseCitySurvivorCount;

    public int curFreeSurvivorCount;

    public ref int FreeSurvivors => ref curFreeSurvivorCount;

    /// <summary>The record of the shelter's level: a copy whose needs are already reduced by research.</summary>
    public GDEBaseCityRootData? baseCity;

    /// <inheritdoc cref="baseCity"/>
    public ref GDEBaseCityRootData? ShelterRecord => ref baseCity;

    public void initBaseCity()
    {
        var saved = new SavedRecord("shelter", SaveUtil.getBaseCityInfo());
        // The level becomes part of the record's key, so Math.Max lifts a saved 0 or less to 1.
        ShelterLevel = Math.Max(1, saved.Amount(0, otherwise: 1));
        Survivors = saved.Amount(1);
        ClaimedShelterMilestone = saved.Amount(2, otherwise: 1);
        RefreshShelterNeeds();
        CountFreeSurvivors();
    }

    public void updateBaseCityBase()
    {
        // Level 3 reads "baseCity_3". The reduction writes into the clone, so the record that
        // getRootData returned keeps its full needs for the next refresh.
        ShelterRecord = GdeRootUtil.getRootData<GDEBaseCityRootData>("baseCity_" + ShelterLevel)?.DeepClone();
        baseCityTimeCostClac();
    }

    public void RefreshShelterNeeds() => updateBaseCityBase();

    /// <summary>Lowers the needs by <see cref="PlayerObj.ShelterCostCut"/>. Call it only for a fresh copy of the record: a second call would reduce the needs again.</summary>
    public void baseCityTimeCostClac()
    {
        float rate = Registry.Player.ShelterCostCut;
        // Without a cut, or without a record for this level, the needs stay as they are.
        if (rate <= 0 || ShelterRecord is not { } row)
            return;
        row.need_food = Reduced(row.need_food);
        row.need_water = Reduced(row.need_water);
        row.need_bullet1 = Reduced(row.need_bullet1);
        row.need_bullet2 = Reduced(row.need_bullet2);
        row.need_hp = Reduced(row.need_hp); // medicine
        row.need_m1 = Reduced(row.need_m1);
        row.need_m2 = Reduced(row.need_m2);
        row.need_m3 = Reduced(row.need_m3);

        int Reduced(int need) => need - RoundUp.Share(rate, need);
    }

    public void RaiseShelter() => baseCityLevelLevelUp();

    public void baseCityLevelLevelUp()
    {
        ShelterLevel++;
        MyHttpUtil.updateBaseCityLevelForRank();
        SaveUtil.SaveShelterLevelAndSurvivors();
        // Only after the level was raised, since the key of the record contains it.
        RefreshShelterNeeds();
        SeasonQuests?.CountDeed(PassQuestKind.ShelterLevel);
        Registry.Player.NewServerEvent?.NoteBest(EventQuestKind.ShelterReaches, ShelterLevel);
        Registry.Player.NewServerEvent?.CheckLevelQuests();
        Registry.Player.OwnRank?.CheckForPromotion();
    }
}
