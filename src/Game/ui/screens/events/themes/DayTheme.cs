namespace EmberWilds;

/// <summary>How the window of the theme days and its button look on a day with this theme.</summary>
/// <param name="Guest">What looks out from behind the button.</param>
/// <param name="Colour">The pale colour that tints the light drawings of the window.</param>
public sealed record DayTheme(string KeyTitle, string Title, KeyGuest Guest, Colour Colour)
{
    private static readonly DayTheme[] All =
    [
        new(KeyTitle: "萌宠计划", Title: "萌宠养成计划", KeyGuest.Panda, Colour.Parse("FFA85C")),
        new(KeyTitle: "配件计划", Title: "配件提升计划", KeyGuest.Bag, Colour.Parse("7FB4E8")),
        new(KeyTitle: "建筑升级", Title: "建筑升级计划", KeyGuest.Box, Colour.Parse("4FC8A8")),
        new(KeyTitle: "进阶计划", Title: "进阶计划", KeyGuest.OtherPanda, Colour.Parse("E8667A")),
        new(KeyTitle: "晶石计划", Title: "晶石闪亮计划", KeyGuest.Bag, Colour.Parse("58D0E0")),
        new(KeyTitle: "套件计划", Title: "套件提升计划", KeyGuest.Knife, Colour.Parse("8FCC5C")),
        new(KeyTitle: "核心计划", Title: "核心打造计划", KeyGuest.Box, Colour.Parse("E07AD8")),
        new(KeyTitle: "机甲计划", Title: "机甲动力", KeyGuest.Knife, Colour.Parse("A8B4CC")),
        new(KeyTitle: "翅膀计划", Title: "翅膀展翼计划", KeyGuest.Box, Colour.Parse("B49AF0")),
    ];

    /// <param name="number">From 1; null when there is no theme with this number.</param>
    public static DayTheme? Of(int number) => All.ElementAtOrDefault(number - 1);
}

/// <summary>The animals and things that can look out from behind the event's button.</summary>
public enum KeyGuest
{
    Panda,
    OtherPanda,
    Box,
    Knife,
    Bag,
}
