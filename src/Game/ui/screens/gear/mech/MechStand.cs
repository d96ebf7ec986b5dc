namespace EmberWilds;

/// <summary>Shows a mech part in its place on the player's mech, or a pair of wings alone.</summary>
public sealed class MechStand : Component
{
    public const int PartsOfMech = 6;

    private static readonly Colour Missing = Colour.FromBytes(36, 46, 51),
        InShade = Colour.FromBytes(132, 136, 172);

    /// <summary>The places of head, chest, both arms, waist and boots.</summary>
    private static readonly Vector2[] Places =
    [
        new(0, 27),
        new(0, -32),
        new(-43, -31),
        new(43, -31),
        new(0, -60),
        new(0, -88),
    ];
    private static readonly Vector2 HubOfWings = new(0, 20);

    [Count(PartsOfMech)]
    public Image[] parts;
    public Image wings,
        glow;

    public Image burst;
    public Widget spot;

    private Image? _shown;

    public static void DrawFitted(Image picture, int partFromZero, Colour tint) =>
        Draw(picture, partFromZero, Registry.Player.Mech.Parts[partFromZero]?.Item, tint);

    /// <summary>Draws one part of anybody's mech, or its shadow when the part is missing.</summary>
    public static void Draw(Image picture, int partFromZero, CollectObj? part, Colour tint)
    {
        picture.Art = ItemPictures.OnMech(partFromZero + 1, Util.RarityOfStep(part?.MechPartStep ?? 0));
        picture.Tint = part == null ? Missing : tint;
    }

    /// <summary>Shows a mech part in its place, or wings alone.</summary>
    /// <param name="step">How many breakthroughs the thing has had.</param>
    public void Show(CollectObj thing, int step = 0)
    {
        var record = thing.Record;
        bool isWing = record.type == ItemKind.Wing,
            isPart = record.type == ItemKind.MechPart;
        int ringRarity = Util.RarityOfStep(step);
        foreach (var (index, picture) in parts.Index())
        {
            picture.Object.Active = !isWing;
            DrawFitted(picture, index, isPart ? InShade : Colour.White);
        }
        wings.Art = isWing ? ItemPictures.WingOnMech(record.subType) : "";
        _shown = isWing ? wings : null;
        if (isPart)
        {
            _shown = parts[record.subType - 1];
            (_shown.Art, _shown.Tint) = (ItemPictures.OnMech(record.subType, ringRarity), Colour.White);
        }
        glow.Tint = Util.getColor32ByRarity(step > 0 ? ringRarity : record.rarity);
        var place = isPart ? Places[record.subType - 1] : HubOfWings;
        spot.Object.LocalPosition = place;
        spot.SetRestingPlace(place);
    }

    public void Flash() => Cheer.Flash(_shown ?? spot, burst);
}
