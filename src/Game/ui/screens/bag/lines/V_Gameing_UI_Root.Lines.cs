/*
 * Chooses the lines for an item and writes them onto the right card. The infoType decides both:
 * whether ItemLines describes the actual item or only promises affixes, and which card receives
 * the text. Gear can also go to the makeCard and npcMakerCard of the shelter; pets, tools and
 * cores use CardOf alone. The Write…Lines methods and ValueText only pass their arguments on, so
 * changes belong in the show…P methods and valTxt.
 */
using System.Globalization;

namespace EmberWilds;

// The parameter "record" gives the rarity to show; null = the item's own
public partial class V_Gameing_UI_Root
{
    /// <summary>How <see cref="ValueText"/> writes a number.</summary>
    public const int WholeNumber = 1,
        PerCent = 2;

    /// <summary>Writes a whole number, or a share in per cent without "%".</summary>
    public string valTxt(int valueType, float value) =>
        valueType switch
        {
            WholeNumber => Math.Floor(value).ToString("F0", CultureInfo.InvariantCulture),
            PerCent => (value * 100).ToString("0.#", CultureInfo.InvariantCulture),
            _ => "",
        };

    /// <inheritdoc cref="valTxt"/>
    public string ValueText(int valueType, float value) => valTxt(valueType, value);

    /// <param name="isWorn">Whether the item is worn. A worn item is compared with nothing.</param>
    public void showEquipP(CollectObj collectObj, GDEItemRootData? record, int infoType, bool isWorn)
    {
        // With InfoType.AnyPiece, the card shows a new piece without affixes. A wing never has any, so it is shown as it is
        bool isMadeAnew = infoType == InfoType.AnyPiece && collectObj.Record.type != ItemKind.Wing;
        // Builds a fresh item from the same key, so that neither growth nor affixes of the given
        // one reach the preview. From here on item must be used, not collectObj.
        var item = isMadeAnew ? new CollectObj(collectObj.Key, 1, withoutAffixes: true) : collectObj;
        var worn = Wearer.InPlaceOf(item);
        // A null rival makes ItemLines compare the item with itself, which leaves out the
        // differences. The real worn piece is kept in worn, as the level colour below still needs
        // it.
        var rival = isWorn ? null : worn;
        // Owned and ThisPiece list the affixes that the piece has; the other cards only say how
        // many it will get. Idle affixes are greyed only on the owned card.
        var lines = infoType is InfoType.Owned or InfoType.ThisPiece
            ? ItemLines.Gear(
                item,
                rival,
                isForFollower: infoType == InfoType.Owned && Wearer.IsForFollower(item)
            )
            : ItemLines.AnyGear(item, (record ?? item.Record).rarity, rival);
        string level = Registry.IsInSurvival ? "" : ItemTitles.Level(item);
        var shelter = ShelterWindows;
        // ThisCompanion has the same number as Recipe, so here it would land on makeCard. Pets and
        // cores go through showPetP and showCoreP instead, where CardOf sends that number to the
        // preview card.
        switch (infoType)
        {
            case InfoType.Recipe:
                shelter.makeCard.Write(lines, level);
                break;
            case InfoType.Craftsman:
                shelter.npcMakerCard.Write(lines, level);
                break;
            default:
                // A mech part's level stays hidden until the player's level reaches the one at
                // which raising mech parts opens.
                bool hasNoLevelYet =
                    item.Record.type == ItemKind.MechPart
                    && Registry.Player.curLevel < Consts.MechRaisingOpensAt;
                CardOf(infoType).ShowGun(item, rival);
                CardOf(infoType).Write(lines);
                // On the ThisPiece card the level is compared with nothing, so it is white unless
                // the item is too high for the player.
                CardOf(infoType)
                    .ShowLevel(
                        hasNoLevelYet ? "" : level,
                        LevelColour(item, infoType == InfoType.ThisPiece ? null : worn)
                    );
                break;
        }
    }

    /// <param name="infoType">The card onto which the lines are written: an <see cref="InfoType"/>.</param>
    public void WriteGearLines(CollectObj collectObj, GDEItemRootData? record, int infoType, bool isWorn) =>
        showEquipP(collectObj, record, infoType, isWorn);

    /// <param name="infoType">An <see cref="InfoType"/>.</param>
    public void showPetP(CollectObj collectObj, GDEItemRootData? record, int infoType) =>
        CardOf(infoType)
            .Write(
                infoType == InfoType.AnyPiece
                    ? ItemLines.AnyPet(collectObj, (record ?? collectObj.Record).rarity)
                    : ItemLines.Pet(collectObj)
            );

    /// <inheritdoc cref="WriteGearLines"/>
    public void WritePetLines(CollectObj collectObj, GDEItemRootData? record, int infoType) =>
        showPetP(collectObj, record, infoType);

    /// <summary>
    /// The item must have a BodyToolRecord or a KitRecord; the first one found supplies the
    /// effects.
    /// </summary>
    public void showBodyToolP(CollectObj collectObj, GDEItemRootData? record, int infoType)
    {
        var card = CardOf(infoType);
        card.ShowEffects((collectObj.BodyToolRecord ?? collectObj.KitRecord)!);
        card.Write(
            infoType == InfoType.AnyPiece
                ? ItemLines.AnyTool(collectObj, (record ?? collectObj.Record).rarity)
                : ItemLines.Tool(collectObj)
        );
    }

    public void WriteToolLines(CollectObj collectObj, GDEItemRootData? record, int infoType) =>
        showBodyToolP(collectObj, record, infoType);

    /// <param name="infoType">An <see cref="InfoType"/>.</param>
    public void showCoreP(CollectObj collectObj, GDEItemRootData? record, int infoType) =>
        CardOf(infoType)
            .Write(
                infoType == InfoType.AnyPiece
                    ? ItemLines.AnyCore(collectObj, (record ?? collectObj.Record).rarity)
                    : ItemLines.Core(collectObj, CoreWindows.IsForFollowers)
            );

    /// <inheritdoc cref="WriteGearLines"/>
    public void WriteCoreLines(CollectObj collectObj, GDEItemRootData? record, int infoType) =>
        showCoreP(collectObj, record, infoType);

    /// <summary>The 8 in the name is <see cref="Rarity.Pink"/>.</summary>
    public void showStone8P(CollectObj collectObj) => itemCard.Write(ItemLines.StoneStars(collectObj));

    /// <summary>The 8 in the name is <see cref="Rarity.Pink"/>.</summary>
    public void showCore8P(CollectObj collectObj) => itemCard.Write(ItemLines.CoreStars(collectObj));

    /// <summary>
    /// An effect without a text writes an empty white line, so the label doesn't keep what it
    /// showed before.
    /// </summary>
    public void showBaseP(int effect, float restored, Label label) =>
        WriteLine(label, ItemLines.Restoring(effect, restored) ?? new(Text: "", Colour.White));

    /// <summary>
    /// Every number other than Owned leads to the preview card, including those of the crafting
    /// cards, which showEquipP handles before it gets here.
    /// </summary>
    private ItemCard CardOf(int infoType) => infoType == InfoType.Owned ? itemCard : PreviewCard;

    /// <summary>
    /// Being too high outranks the comparison, so such equipment is shown as worse even if its
    /// level beats the worn piece's. Otherwise the difference decides: level 30 against 25 is +5
    /// and better. Without a worn piece the item is compared with itself, which gives 0 and white.
    /// </summary>
    private static Colour LevelColour(CollectObj item, CollectObj? worn) =>
        item.EquipRecord != null && IsTooHigh(item)
            ? ItemCard.Worse
            : (ItemTitles.LevelOf(item) - ItemTitles.LevelOf(worn ?? item)) switch
            {
                > 0 => ItemCard.Better,
                < 0 => ItemCard.Worse,
                _ => Colour.White,
            };

    /// <summary>
    /// Also switches the label on, so a caller that wants it hidden must do that after this call.
    /// </summary>
    public static void WriteLine(Label label, ItemLine line)
    {
        (label.Text, label.Tint) = (line.Text, line.Colour);
        label.Object.Active = true;
    }
}
