using System.Globalization;
using EmberWilds.Wire;

namespace EmberWilds;

public static partial class SaveUtil
{
    private const string BaseKey = "Player_Level_TalentPoint_QKey",
        VitalsKey = "Player_Hp_Food_Water";

    /// <summary>The key of the player's experience. Every save has this key.</summary>
    internal const string ExperienceKey = "Player_cur_exp";
    private const string NameKey = "Player_Name_CreateTime",
        PlaceKey = "Player_difficult_map_area_id";

    public static bool HasBeenPlayed => Load(ExperienceKey).Length > 0;

    /// <summary>
    /// Whether a slot holds the player's bag and his place.
    /// Without these he would begin anew, and his new game would soon replace the copies on the server.
    /// </summary>
    public static bool HoldsPlayer(string slot) => HoldsPlayer(key => Store.Get(slot + key));

    /// <param name="read">Gives a record by its key, without a slot.</param>
    private static bool HoldsPlayer(Func<string, string> read) =>
        read(BagKey).Length > 0 && read(PlaceKey).Length > 0;

    /// <summary>
    /// How far the save in a slot has come. If an older version has played it last, what was played since the last copy was
    /// sent counts as one more session.
    /// </summary>
    internal static PlayedSave PlayedIn(string slot)
    {
        var played = Played(key => Store.Get(slot + key));
        return played.Sittings.Last?.Steps == null && SaveSlots.HasUnsent(slot, played)
            ? played with
            {
                Sittings = played.Sittings.With(new($"unsent {slot}")), // not the same as another hero's
            }
            : played;
    }

    /// <inheritdoc cref="HoldsPlayer(Func{string, string})"/>
    internal static PlayedSave Played(Func<string, string> read)
    {
        long experience = new SavedRecord("experience", read(ExperienceKey)).Long(0);
        int level = new SavedRecord("level", read(BaseKey)).Amount(0);
        var place = new SavedRecord("place", read(PlaceKey));
        return new(
            read(NameKey).Split('|')[0],
            level > 0 ? level : LevelAt(experience),
            experience,
            Math.Max(1, place.Int(5)),
            Math.Max(1, place.Int(4)),
            Sittings.Read(read),
            read(BagKey),
            LastPlay.Read(read)
        );
    }

    /// <summary>Saves level, talent points, quick buttons, stamina and skin, which stand in one record.</summary>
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

    public static void saveQuickQKey() => SaveLevelAndChoices();

    public static void saveQuickFoodKey() => SaveLevelAndChoices();

    public static void saveQuickWaterKey() => SaveLevelAndChoices();

    public static void savePlayerEquipGroupIdx() => SaveLevelAndChoices();

    public static void savePlayerSkinId() => SaveLevelAndChoices();

    public static void SaveStamina() => savePlayerHeal();

    public static void savePlayerHeal()
    {
        Registry.Stamina = Math.Max(0, Registry.Stamina);
        SaveLevelAndChoices();
    }

    private const int OnlyGearSet = 1;

    private static SavedRecord BasePro =>
        new("the player's level", Saved(BaseKey, whenEmpty: $"1|0|null|null|null|0|{OnlyGearSet}|0"));

    /// <summary>A field of the player's record as it is saved, counted from 0.</summary>
    public static string getPlayerBasePro(int field) => BasePro.Text(field);

    /// <summary>Returns the saved level. When it is lost, it is worked out from the experience.</summary>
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

    public static string getQuickQKey() => getPlayerBasePro(2);

    public static string getQuickFoodKey() => getPlayerBasePro(3);

    public static string getQuickWaterKey() => getPlayerBasePro(4);

    public static int getPlayerHeal() => BasePro.Int(5);

    public static int getPlayerEquipGroupIdx() => BasePro.Int(6, otherwise: OnlyGearSet);

    public static int getPlayerSkinId() => BasePro.Amount(7);

    /// <summary>All experience that the player has gathered, which is more than an int holds at high levels.</summary>
    public static long getPlayerExp() =>
        new SavedRecord("the player's experience", Load(ExperienceKey)).Long(0);

    public static void savePlayerExp(long exp) =>
        Save(ExperienceKey, exp.ToString(CultureInfo.InvariantCulture));

    /// <summary>The level of the role in a slot; 1 when the slot is empty.</summary>
    internal static int LevelIn(Preferences store, string slot) =>
        Math.Max(1, new SavedRecord("a kept role", store.Get(slot + BaseKey)).Amount(0));
}
