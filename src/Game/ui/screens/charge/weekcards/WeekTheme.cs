namespace EmberWilds;

/// <summary>A theme of week cards: its tab, and when the theme opens.</summary>
/// <param name="Tab">The number of the theme's tab. The themes of mechs have tabs of their own, also from 1.</param>
public sealed record WeekTheme(int Group, int Tab, bool IsOfMech, Func<bool> IsOpen)
{
    public static readonly WeekTheme[] All =
    [
        new(V_Week_Bonus_UI.StoneWeek, Tab: 1, IsOfMech: false, () => true),
        new(V_Week_Bonus_UI.PetWeek, Tab: 2, IsOfMech: false, () => true),
        new(
            V_Week_Bonus_UI.LimitChallengeWeek,
            Tab: 3,
            IsOfMech: false,
            () => Level >= Consts.LimitChallengeOpensAt
        ),
        new(V_Week_Bonus_UI.GemWeek, Tab: 4, IsOfMech: false, () => Level >= Consts.GemsOpenAt),
        new(
            V_Week_Bonus_UI.CoreWeek,
            Tab: 5,
            IsOfMech: false,
            () => Registry.IsCoreUpdateOut && Level >= Consts.CoresOpenAt
        ),
        new(V_Week_Bonus_UI.PetBreakWeek, Tab: 6, IsOfMech: false, () => Level >= Consts.pet_break_open_level),
        new(V_Week_Bonus_UI.MechWeek, Tab: 1, IsOfMech: true, () => true),
        new(
            V_Week_Bonus_UI.WingWeek,
            Tab: 2,
            IsOfMech: true,
            () => Registry.IsWingUpdateOut && Level >= Consts.WingsOpenAt
        ),
    ];

    private static int Level => Registry.Player.curLevel;

    public static WeekTheme Of(int group) => Array.Find(All, theme => theme.Group == group)!;

    public bool IsGiftTaken
    {
        get => Registry.Account.WeekCardGifts[Group - 1] != 0;
        set => Registry.Account.WeekCardGifts[Group - 1] = value ? 1 : 0;
    }
}
