using System.Globalization;

namespace EmberWilds;

// The player's own records: level and choices, vitals, name, place
public static partial class SaveUtil
{
    private const string BaseKey = "Player_Level_TalentPoint_QKey",
        VitalsKey = "Player_Hp_Food_Water";

    /// <summary>Written when the player first enters, so every save and every copy of one holds it.</summary>
    internal const string ExperienceKey = "Player_cur_exp";
    private const string NameKey = "Player_Name_CreateTime",
        PlaceKey = "Player_difficult_map_area_id";

    /// <summary>Somebody has played in this slot.</summary>
    public static bool HasBeenPlayed => Load(ExperienceKey).Length > 0;

    /// <summary>Whether a slot holds what a grown player owns and where he stands. Without these he would begin anew, and soon the copies on the server too.</summary>
    public static bool HoldsPlayer(string slot) => Store.Has(slot + BagKey) && Store.Has(slot + PlaceKey);

    internal static FormerRole RoleIn(string slot) =>
        new(
            slot,
            Store.Get(slot + NameKey).Split('|')[0],
            Math.Max(1, new SavedRecord("a former role", Store.Get(slot + BaseKey)).Amount(0))
        );

    /// <summary>Level, free talent points, quick items, stamina and skin stand in one record: saving one saves all.</summary>
    public static void savePlayerBasePro()
    {
        var player = Registry.Player;
        string quickKeys =
            $"{KeyOf(player.HealingItem)}|{KeyOf(player.ChosenFood)}|{KeyOf(player.ChosenDrink)}";
        Save(
            BaseKey,
            $"{Row(player.curLevel, player.Talents?.FreePoints ?? getTalentFreePoint())}|{quickKeys}|{Row(Registry.Stamina, OnlyGearSet, player.ChosenSkin)}{SixSpareFields}"
        );
    }

    /// <inheritdoc cref="savePlayerBasePro"/>
    public static void SaveLevelAndChoices() => savePlayerBasePro();

    private static string KeyOf(CollectObj? item) => item?.Key ?? SlotText.Empty;

    public static void savePlayerLevel() => SaveLevelAndChoices();

    public static void saveTalentFreePoint() => SaveLevelAndChoices();

    /// <inheritdoc cref="getQuickQKey"/>
    public static void saveQuickQKey() => SaveLevelAndChoices();

    public static void saveQuickFoodKey() => SaveLevelAndChoices();

    public static void saveQuickWaterKey() => SaveLevelAndChoices();

    public static void savePlayerEquipGroupIdx() => SaveLevelAndChoices();

    public static void savePlayerSkinId() => SaveLevelAndChoices();

    /// <summary>The player's stamina.</summary>
    public static void SaveStamina() => savePlayerHeal();

    /// <inheritdoc cref="SaveStamina"/>
    public static void savePlayerHeal()
    {
        Registry.Stamina = Math.Max(0, Registry.Stamina);
        SaveLevelAndChoices();
    }

    /// <summary>The player has one set of gear slots; the record has room for the number of another.</summary>
    private const int OnlyGearSet = 1;

    private static SavedRecord BasePro =>
        new("the player's level", Saved(BaseKey, whenEmpty: $"1|0|null|null|null|0|{OnlyGearSet}|0"));

    /// <summary>A field of the record as it is saved, counted from 0. Those that are used have a method of their own.</summary>
    public static string getPlayerBasePro(int field) => BasePro.Text(field);

    /// <summary>One that is lost follows from the experience.</summary>
    public static int getPlayerLevel()
    {
        int level = new SavedRecord("the player's level", Load(BaseKey)).Amount(0);
        return Math.Clamp(level > 0 ? level : LevelAt(getPlayerExp()), 1, Consts.TopLevel);
    }

    private static int LevelAt(long experience)
    {
        int level = 1;
        while (
            GdeRootUtil.getRootData<GDEPlayerRootData>($"level{level}") is { } row
            && long.Parse(row.next_exp, CultureInfo.InvariantCulture) <= experience
        )
            level++;
        return level;
    }

    public static int getTalentFreePoint() => BasePro.Amount(1);

    /// <summary>Key of the healing item on the quick button.</summary>
    public static string getQuickQKey() => getPlayerBasePro(2);

    public static string getQuickFoodKey() => getPlayerBasePro(3);

    public static string getQuickWaterKey() => getPlayerBasePro(4);

    /// <inheritdoc cref="SaveStamina"/>
    public static int getPlayerHeal() => BasePro.Int(5);

    public static int getPlayerEquipGroupIdx() => BasePro.Int(6, otherwise: OnlyGearSet);

    public static int getPlayerSkinId() => BasePro.Amount(7);

    /// <summary>The survival mode has vitals of its own, which don't outlast it.</summary>
    public static void savePlayerVal()
    {
        if (Registry.IsInSurvival)
            return;
        var player = Registry.Player;
        Save(VitalsKey, $"{player.Health}|{player.curFood}|{player.curWater}");
    }

    /// <inheritdoc cref="savePlayerVal"/>
    public static void SaveVitals() => savePlayerVal();

    public static void savePlayerHp() => SaveVitals();

    public static void savePlayerFood() => SaveVitals();

    public static void savePlayerWater() => SaveVitals();

    private static SavedRecord Vitals => new("the player's health", Load(VitalsKey));

    /// <summary>Health, food or water as it is saved, counted from 0.</summary>
    public static string getPlayerVal(int field) =>
        new SavedRecord("the player's health", Saved(VitalsKey, whenEmpty: "0|0|0")).Text(field);

    public static long getPlayerHp() => Vitals.Long(0);

    public static int getPlayerFood() => Vitals.Int(1, otherwise: Consts.MostFood);

    public static int getPlayerWater() => Vitals.Int(2, otherwise: Consts.MostWater);

    /// <summary>Gathered in all: more than an int holds at high levels.</summary>
    public static long getPlayerExp() =>
        new SavedRecord("the player's experience", Load(ExperienceKey)).Long(0);

    public static void savePlayerExp(long exp) =>
        Save(ExperienceKey, exp.ToString(CultureInfo.InvariantCulture));

    private static string NameField => WithoutSeparators(Registry.Player.playerName, "|");

    /// <summary>Field 1 tells whether the server has accepted the name.</summary>
    public static void saveName()
    {
        string saved = Load(NameKey);
        if (saved.Length == 0)
            Registry.Player.playerName = PlayerName.None;
        string isAccepted = saved.Length == 0 ? Noted.No : new SavedRecord("the player's name", saved).Text(1);
        Save(NameKey, $"{NameField}|{isAccepted}{SixSpareFields}");
    }

    /// <summary>Notes that the server knows the player's name.</summary>
    public static void reportNameSuccSave() => Save(NameKey, $"{NameField}|{Noted.Yes}{SixSpareFields}");

    /// <inheritdoc cref="reportNameSuccSave"/>
    public static void NoteServerKnowsName() => reportNameSuccSave();

    /// <summary>Before the player enters. The next name costs nothing, and the shelter's sign asks for it.</summary>
    public static void LoseName() =>
        AllOrNothing(() =>
        {
            Save(NameKey, $"{PlayerName.None}|{Noted.No}{SixSpareFields}");
            saveChangeNameCount(hasChosenName: Noted.No);
        });

    public static string getPlayerName() => Load(NameKey).Split('|')[0];

    /// <summary>Saves where the player is and how far he has come.</summary>
    public static void SavePlaceAndProgress() => saveDifMapAreaProcesId();

    public static void saveDifMapAreaProcesId()
    {
        var player = Registry.Player;
        int[] progress =
        [
            player.Reached.Chapter,
            player.Reached.Difficulty,
            player.NextAbyssFloor,
            player.NextNightmareAbyssFloor,
        ];
        Save(
            PlaceKey,
            $"{Row(player.getCurDifficult(), player.getCurMapId())}|{player.getCurAreaId()}|{player.getCurAreaSavePointId()}|{Row(progress)}{SixSpareFields}"
        );
    }

    /// <summary>Where the player is, and how far he has come.</summary>
    public static string getDifMapAreaProcesId() => Load(PlaceKey);
}
