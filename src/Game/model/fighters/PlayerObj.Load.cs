namespace EmberWilds;

public partial class PlayerObj
{
    /// <summary>The registry must hold this player already: the collections look for their items in his bag.</summary>
    public void init()
    {
        initEpicRateAbout();
        readLocalData();
    }

    public void readLocalData()
    {
        Rage = 0;
        (Health, curFood, curWater) = (
            SaveUtil.getPlayerHp(),
            SaveUtil.getPlayerFood(),
            SaveUtil.getPlayerWater()
        );
        ChosenSkin = SaveUtil.getPlayerSkinId();
        ReadPlace();
        if (IsAtTheStart)
            BeginTutorial();
        cur_area_type = Player_in_area_type.normal;
        BuildCollections();
        TotalExperience = SavedExperience();
        // The title scene takes this record as a sign that the computer has a save
        if (!SaveUtil.HasBeenPlayed)
            SaveUtil.savePlayerExp(TotalExperience);
        initEquip(EquipType.Melee);
        updateQItem();
        updateFoodItem();
        updateWaterItem();
        ComputeStats();
        if (Health == 0)
            Health = maxHp;
        OwnsShelter = SaveUtil.IsFacilityOpen(System_Name_All.baseCity);
        KnowsCamp = SaveUtil.IsFacilityOpen(System_Name_All.camp);
        initMakeList();
        initNpcMakerList();
        playerName = SaveUtil.getPlayerName();
        const float secondsOfLoading = 2;
        Timeline.Plan(secondsOfLoading, Bag.CountCells);
    }

    /// <summary>
    /// Returns the player's experience. If it was lost, he gets what his level begins with; if it is too low for his level,
    /// he gets all but one point of what the next level needs.
    /// </summary>
    private long SavedExperience()
    {
        long saved = SaveUtil.getPlayerExp(),
            begins = Experience(Record.exp);
        return saved >= begins ? saved
            : saved == 0 || IsAtTopLevel ? begins
            : Experience(Record.next_exp) - 1;
    }

    private bool IsAtTheStart => cur_map_id == MapId.FirstChapter && cur_area_id == Player_in_area_id.area0;

    private void ReadPlace()
    {
        string text = SaveUtil.getDifMapAreaProcesId();
        if (text.Length == 0 && !SaveUtil.HasBag)
        {
            SaveUtil.saveName();
            (curDifficult, cur_map_id, cur_area_id, cur_area_save_point_id) = (
                Difficulty.Normal,
                MapId.FirstChapter,
                Player_in_area_id.area0,
                SavePoint.StartOfArea
            );
            NextChapter = HighestOpenDifficulty = NextAbyssFloor = NextNightmareAbyssFloor = 1;
            SaveUtil.SavePlaceAndProgress();
            return;
        }
        var saved = new SavedRecord("the player's place", text);
        (curDifficult, cur_map_id, cur_area_save_point_id) = (
            KnownDifficulty(saved.Int(0)),
            saved.Int(1, MapId.FirstChapter),
            saved.Int(3)
        );
        cur_area_id = saved.ValueByName(2, Player_in_area_id.area1);
        // The very first area empties the bag. A player whose saved chapter can't be read would lose his things, so he
        // begins in the next area
        if (IsAtTheStart && saved.Text(1) != $"{MapId.FirstChapter}")
            cur_area_id = Player_in_area_id.area1;
        HighestOpenDifficulty = KnownDifficulty(saved.Int(5));
        NextChapter = Math.Min(Reached(field: 4), Util.ChaptersOn(HighestOpenDifficulty));
        NextAbyssFloor = Reached(field: 6);
        NextNightmareAbyssFloor = Reached(field: 7);

        // Saves from before the nightmare abyss have a 0 for it
        int Reached(int field) => Math.Max(1, saved.Int(field, otherwise: 1));

        int KnownDifficulty(int id) => Math.Clamp(id, Difficulty.Normal, Consts.LastDifficulty);
    }

    private void BeginTutorial()
    {
        Registry.InControl = Guide.Scene;
        (Health, curFood, curWater) = (Record.hp, Consts.MostFood, Consts.MostWater);
        SaveUtil.SaveVitals();
    }

    /// <summary>Makes the player's collections. The order matters: later ones read earlier ones.</summary>
    private void BuildCollections()
    {
        MapQuest = new();
        Bag = new();
        SurvivalBag = new();
        Talents = new();
        Achievements = new();
        CollectionBook = new();
        PurchaseGifts = new();
        NewServerEvent = new();
        NewYearEvent = new();
        ThemeDays = new();
        DailyQuests = new();
        SaveUtil.saveQuestAbout();
        SurvivorMissions = new();
        GrowthQuests = new();
        Research = new();
        GuildSkills = new();
        Buffs = new(isOfPlayer: true) { buffList = SaveUtil.LoadPlayerBuffList() };
        Titles = new();
        OwnRank = new();
        GearBreaks = new(SaveUtil.loadEqBreakAbout());
        RunBuffs = new();
        GrowthGuide = new();
        FollowerBreaks = new();
    }

    public void initView()
    {
        Kits.initView();
        BodyTools.initView();
        UsualWeapons.weaponInitView(EquipType.Melee);
        ShowHealingOnKey();
        ShowFoodOnKey();
        ShowDrinkOnKey();
        if (Registry.Hud is not { } hud)
            return;
        hud.updatePowerBar(isRaging: false);
        hud.updateExpBar(isLevelUp: false);
        hud.updateBar();
    }
}
