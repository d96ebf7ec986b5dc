/*
 * Keeps counters outside the battles: the time of the next stamina, merge milestones, pet
 * transforms, the day's draws, and the tries left for special quests and adverts. Each init method
 * restores its values from the save, by position where a record holds several. Stamina and special
 * quests fall back to full values, which are saved at once, when nothing was saved. The two reset
 * methods fill up the tries and save them. Registry needs the server time before stamina and
 * quests are loaded, and the player before the adverts are reset.
 */
namespace EmberWilds;

public partial class SysObj
{
    /// <summary>
    /// The levels from which the player may watch a second and a third advert a day to sweep chapters.
    /// </summary>
    public const int LevelOfSecondAdvert = 20,
        LevelOfThirdAdvert = 30;

    /// <summary>
    /// The stamina itself is in Registry.Stamina; here is just the time of the next step.
    /// </summary>
    public DateTime nextAddHealTime;

    public ref DateTime NextStamina => ref nextAddHealTime;

    /// <summary>
    /// The claimed milestones are kept apart from the best rarities merged, so that a milestone can
    /// be reached before its reward is taken.
    /// </summary>
    public int curPetMakeRewardGetLevel,
        curStoneMakeRewardGetLevel;

    public ref int ClaimedPetMergeMilestone => ref curPetMakeRewardGetLevel;

    public ref int ClaimedStoneMergeMilestone => ref curStoneMakeRewardGetLevel;

    public int curPetMakeLevel,
        curStoneMakeLevel;

    /// <summary>The highest rarity of accessory that has come out of a merge; white before the first one.</summary>
    public ref int BestStoneMerged => ref curStoneMakeLevel;

    /// <summary>The highest rarity of pet that has come out of a merge; green before the first one.</summary>
    public ref int BestPetMerged => ref curPetMakeLevel;

    public int curPetChangeType1Count,
        curPetChangeType2Count;

    public ref int PetsTurnedIntoTavro => ref curPetChangeType1Count;

    public ref int PetsTurnedIntoDaskir => ref curPetChangeType2Count;

    public int curPetGachaCountAll,
        curStoneGachaCountAll,
        curCoreGachaCountAll,
        curHasChangeCoinCount;

    public ref int CoinExchangesToday => ref curHasChangeCoinCount;

    public ref int CoreDrawsToday => ref curCoreGachaCountAll;

    public ref int PetDrawsToday => ref curPetGachaCountAll;

    public ref int StoneDrawsToday => ref curStoneGachaCountAll;

    /// <summary>
    /// The length also decides how many positions initActiveQuest reads from the save.
    /// </summary>
    public int[] activeQuestCountArr = new int[2];

    public ref int[] SpecialQuestTriesLeft => ref activeQuestCountArr;

    /// <summary>The weekday whose quests are shown; 1 = Monday.</summary>
    public int curActiveQuestWeek;

    public int baseCityAdCount,
        scienceAdCount,
        chapterRushAdCount,
        tvAdCount,
        otherBaseCityTvAdCount;

    public ref int ShelterAdvertsLeft => ref baseCityAdCount;

    public ref int ResearchAdvertsLeft => ref scienceAdCount;

    public ref int ChapterSweepAdvertsLeft => ref chapterRushAdCount;

    public ref int TelevisionAdvertsLeft => ref tvAdCount;

    public ref int VisitedTelevisionAdvertsLeft => ref otherBaseCityTvAdCount;

    public void initHeal()
    {
        string next = SaveUtil.getPlayerHealTime();
        // The saved time tells whether the player has a stamina record. If it is there, the
        // stamina is loaded as well, and nothing is written.
        if (next.Length > 0)
        {
            NextStamina = new SavedRecord("stamina", next).Time(0, Registry.LastServerTime);
            Registry.Stamina = SaveUtil.getPlayerHeal();
            return;
        }
        // A new player starts with full stamina and one whole step to wait. Saving the time makes
        // the next load take the branch above, so the stamina isn't filled again.
        Registry.Stamina = Consts.MostStamina;
        NextStamina = Registry.LastServerTime.AddSeconds(Consts.StaminaStepSeconds);
        SaveUtil.SaveStamina();
        SaveUtil.SaveNextStamina(NextStamina);
    }

    public void initPetMakeUp()
    {
        var saved = new SavedRecord("pet synthesis", SaveUtil.getPetMakeUpInfo());
        // Without a record, white is taken as the claimed milestone and green as the best pet, so
        // the two start at different rarities.
        ClaimedPetMergeMilestone = saved.Amount(0, otherwise: Rarity.White);
        BestPetMerged = saved.Amount(1, otherwise: Rarity.Green);
    }

    public void initStoneMakeUp()
    {
        var saved = new SavedRecord("stone synthesis", SaveUtil.getStoneMakeUpInfo());
        ClaimedStoneMergeMilestone = saved.Amount(0);
        BestStoneMerged = saved.Amount(1, otherwise: Rarity.White);
    }

    public void initPetChange()
    {
        var saved = new SavedRecord("pet transforms", SaveUtil.LoadPetChangeInfo());
        PetsTurnedIntoTavro = saved.Amount(0);
        PetsTurnedIntoDaskir = saved.Amount(1);
    }

    public void initGachaAll()
    {
        var saved = new SavedRecord("draws of the day", SaveUtil.LoadGachaAllInfo());
        PetDrawsToday = saved.Amount(0);
        StoneDrawsToday = saved.Amount(1);
        CoreDrawsToday = saved.Amount(2);
    }

    /// <summary>
    /// The coin exchanges aren't part of the record of draws: they are saved as a number of their
    /// own.
    /// </summary>
    public void initChangeCoin() => CoinExchangesToday = SaveUtil.loadChangeCoinCount();

    public void initActiveQuest()
    {
        string text = SaveUtil.loadActiveQuestAbout();
        // A player without a record gets the full tries, and the reset saves them.
        if (text.Length == 0)
        {
            resetActiveQuest();
            return;
        }
        var saved = new SavedRecord("special quests", text);
        for (int i = 0; i < SpecialQuestTriesLeft.Length; i++)
            SpecialQuestTriesLeft[i] = saved.Amount(i);
        // The weekday isn't saved with the tries. It is worked out from the server time on each
        // load.
        curActiveQuestWeek = ClacUtil.getDayOfWeek(Registry.LastServerTime);
    }

    public void resetActiveQuest()
    {
        // Sets the tries instead of adding to them, so unused ones don't carry over to the next
        // day.
        Array.Fill(SpecialQuestTriesLeft, DailyTries.SpecialQuests);
        curActiveQuestWeek = ClacUtil.getDayOfWeek(Registry.LastServerTime);
        SaveUtil.saveActiveQuestAbout();
    }

    public void initAdSpeedCount()
    {
        var saved = new SavedRecord("adverts", SaveUtil.loadAdCountAbout());
        // The positions follow the save and not the order of the fields: research is read last,
        // from 4, although its field is declared second.
        ShelterAdvertsLeft = saved.Amount(0);
        ChapterSweepAdvertsLeft = saved.Amount(1);
        TelevisionAdvertsLeft = saved.Amount(2);
        VisitedTelevisionAdvertsLeft = saved.Amount(3);
        ResearchAdvertsLeft = saved.Amount(4);
    }

    public void RenewAdverts() => resetAdSpeedCount();

    public void resetAdSpeedCount()
    {
        const int advertsByMotorcycleLook = 3;
        ShelterAdvertsLeft = ResearchAdvertsLeft = 2;
        TelevisionAdvertsLeft = DailyTries.TelevisionAdverts;
        VisitedTelevisionAdvertsLeft = 3;
        // The first arm that fits wins, so the higher level stands first: level 29 gives 2 adverts
        // and level 30 gives 3.
        ChapterSweepAdvertsLeft = Registry.Player.curLevel switch
        {
            >= LevelOfThirdAdvert => 3,
            >= LevelOfSecondAdvert => 2,
            _ => 1,
        };
        // Has to follow the switch, which sets the count anew. At level 25 the look raises it from
        // 2 to 5.
        if (Skins.HasBonus(SkinGroup.Motorcycle, MotorcycleLook.Adverts))
            ChapterSweepAdvertsLeft += advertsByMotorcycleLook;
        SaveUtil.SaveAdverts();
    }
}
