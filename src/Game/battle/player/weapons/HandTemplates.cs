namespace EmberWilds;

/// <summary>The templates of the hands that hold a weapon: the main hand, and for guns the two that aim.</summary>
public static class HandTemplates
{
    // The first word of an item's key: "near" are blades, "usp" handguns, "ak" long guns. "ak2" and "ak6" are crossbows, "ak3" and "ak7" shotguns
    private const string Blades = "near1,near2,near3,near4,near5,near6,near7",
        Guns = "usp1,usp2,usp3,usp6,ak1,ak2,ak3,ak4,ak5,ak6,ak7";

    public static bool IsGun(string familyKey) => !familyKey.StartsWith("near", StringComparison.Ordinal);

    public static string PartFor(string familyKey) => IsGun(familyKey) ? "gun_art" : "blade";

    [TemplateName]
    public static string Main([CheckedWith(Blades + "," + Guns)] string familyKey) =>
        Path(hand: "", familyKey == "ak7" ? "ak3" : familyKey);

    [TemplateName]
    public static string GripHand([CheckedWith(Guns)] string familyKey) =>
        Path(
            "A_",
            familyKey switch
            {
                "usp2" or "usp3" => "usp1",
                "ak2" or "ak3" => "ak_Default",
                "ak5" => "ak1",
                _ => familyKey,
            }
        );

    [TemplateName]
    public static string BarrelHand([CheckedWith(Guns)] string familyKey) => Path("B_", familyKey);

    private static string Path(string hand, string key) =>
        $"LoadPrefab/Player/handAbout/Player_Hand_{hand}For_{char.ToUpperInvariant(key[0])}{key[1..]}";
}
