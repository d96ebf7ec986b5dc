/*
 * Draws items into the widgets that windows pass in: frame, icon, count and name, coloured by
 * rarity. The overloads of Show end in one private method, and both Name methods end in Write, so
 * a change there reaches their callers. Nothing is remembered between calls, so a reused slot must
 * be shown or emptied again. Previews go through the Hud and do nothing while there is none.
 */
namespace EmberWilds;

public static class ItemSlot
{
    /// <summary>
    /// A null count draws the item without a number.
    /// </summary>
    public static void Show(Image frame, Image icon, Label? count, CollectObj item)
    {
        Show(frame, icon, item);
        if (count == null)
            return;
        count.Text = Times(item.count);
        count.Object.Active = true;
    }

    public static void Show(Image frame, Image icon, CollectObj item) =>
        Show(frame, icon, item.Record.rarity, ItemPictures.Icon(item));

    public static void Show(Image frame, Image icon, GDEItemRootData record) =>
        Show(frame, icon, record.rarity, ItemPictures.Icon(record.imgId));

    /// <summary>
    /// Turns the icon back on, because Empty may have hidden it in the same slot.
    /// </summary>
    private static void Show(Image frame, Image icon, int rarity, string picture)
    {
        frame.Art = ItemPictures.BagFrame(rarity);
        icon.Art = picture;
        icon.Object.Active = true;
    }

    /// <summary>
    /// Unlike Show, this doesn't activate the icon, so the icon must already be visible.
    /// </summary>
    public static void ShowOnCard(Image frame, Image icon, Label name, CollectObj item)
    {
        frame.Art = ItemPictures.PlainFrame(item.Record.rarity);
        icon.Art = ItemPictures.Icon(item);
        Name(name, item);
    }

    /// <summary>
    /// The icon keeps its old picture and is only hidden. The label is cleared but stays active.
    /// </summary>
    public static void Empty(Image frame, Image icon, Label? count = null)
    {
        frame.Art = ItemPictures.BagFrame(Rarity.White);
        icon.Object.Active = false;
        count?.Text = "";
    }

    public static void Blank(Image frame, Image icon, Label? count = null)
    {
        Empty(frame, icon, count);
        // Must follow Empty, which sets the white frame that this replaces.
        frame.Art = ItemPictures.BlankFrame;
    }

    /// <summary>
    /// A step of 3 adds "+3" to the name; a step of 0 adds nothing.
    /// </summary>
    public static void Name(Label label, CollectObj item, int step = 0) =>
        Write(label, step > 0 ? $"{item.ShownName}+{step}" : item.ShownName, item.Record.rarity);

    public static void Name(Label label, GDEItemRootData record) =>
        Write(label, LangUtil.getStr(record.name), record.rarity);

    public static void Write(Label label, string text, int rarity)
    {
        label.Text = text;
        label.Tint = Util.getColor32ByRarity(rarity);
    }

    public static string RarityName(int rarity) =>
        Util.getColorByRarity(rarity) + Util.QualityName(rarity) + "[-]";

    /// <summary>
    /// Noted.None marks a record without a description, which gives an empty text.
    /// </summary>
    public static string Description(GDEItemRootData record) =>
        record.desc == Noted.None ? "" : LangUtil.getStr(record.desc);

    public static string Times(int count) => $"x{count}";

    public static string Level(int level) => $"{level}级";

    /// <summary>
    /// A count of 2 lights the first two marks and turns the rest off. Counts of 0 or less light
    /// none, and counts beyond the list light them all.
    /// </summary>
    public static void ShowFirst(IReadOnlyList<SceneObject> marks, int count)
    {
        for (int i = 0; i < marks.Count; i++)
            marks[i].Active = i < count;
    }

    public static void Shine(UI_Loop_Anim shine, CollectObj item) => Shine(shine, item.Record.rarity);

    public static void Shine(UI_Loop_Anim shine, int rarity)
    {
        // Set for each rarity, so that a reused slot loses the effect when a lesser item moves in.
        shine.Object.Active = rarity == Rarity.Pink;
        if (shine.Object.Active)
            shine.ShowRedShine(alsoBehind: true);
    }

    /// <summary>Shows the ring in the colour of a rarity.</summary>
    public static void Ring(UI_Loop_Anim shine, int rarity)
    {
        // White and anything below it get no ring.
        shine.Object.Active = rarity > Rarity.White;
        if (shine.Object.Active)
            shine.showShine(rarity);
    }

    /// <summary>Shows the item's card, even if the player doesn't own the item.</summary>
    public static void Preview(CollectObj item, int showType = PreviewKind.Reward) =>
        Announce.To(() => Registry.Hud?.showBaseItemInfo(item, showType));

    /// <summary>
    /// The handler keeps the item given here, so a frame that later shows another item needs its
    /// own new handler.
    /// </summary>
    public static void PreviewOnTap(Component frame, CollectObj item, int showType = PreviewKind.Reward) =>
        frame.OnClick(_ => Preview(item, showType));

    public static void ClosePreview() => Announce.To(() => Registry.Hud?.closeBaseItemInfo());
}
