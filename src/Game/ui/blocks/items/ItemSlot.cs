namespace EmberWilds;

/// <summary>Draws an item into the widgets that a window has for it.</summary>
public static class ItemSlot
{
    /// <summary>Frame by rarity, picture, and "x" with the count.</summary>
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

    private static void Show(Image frame, Image icon, int rarity, string picture)
    {
        frame.Art = ItemPictures.BagFrame(rarity);
        icon.Art = picture;
        icon.Object.Active = true;
    }

    /// <summary>The plain frame and the picture on the card of a list, with the name.</summary>
    public static void ShowOnCard(Image frame, Image icon, Label name, CollectObj item)
    {
        frame.Art = ItemPictures.PlainFrame(item.Record.rarity);
        icon.Art = ItemPictures.Icon(item);
        Name(name, item);
    }

    /// <summary>A place that waits for an item: a white frame.</summary>
    public static void Empty(Image frame, Image icon, Label? count = null)
    {
        frame.Art = ItemPictures.BagFrame(Rarity.White);
        icon.Object.Active = false;
        count?.Text = "";
    }

    /// <summary>A place that holds nothing and takes nothing: a hollow.</summary>
    public static void Blank(Image frame, Image icon, Label? count = null)
    {
        Empty(frame, icon, count);
        frame.Art = ItemPictures.BlankFrame;
    }

    /// <summary>The name in the colour of its rarity, with "+" and a step above 0.</summary>
    public static void Name(Label label, CollectObj item, int step = 0) =>
        Write(label, step > 0 ? $"{item.ShownName}+{step}" : item.ShownName, item.Record.rarity);

    public static void Name(Label label, GDEItemRootData record) =>
        Write(label, LangUtil.getStr(record.name), record.rarity);

    /// <summary>Any text in the colour of a rarity.</summary>
    public static void Write(Label label, string text, int rarity)
    {
        label.Text = text;
        label.Tint = Util.getColor32ByRarity(rarity);
    }

    /// <summary>"橙色品质" in its colour, to stand in a sentence.</summary>
    public static string RarityName(int rarity) =>
        Util.getColorByRarity(rarity) + Util.QualityName(rarity) + "[-]";

    /// <summary>Its own words, if it has any.</summary>
    public static string Description(GDEItemRootData record) =>
        record.desc == Noted.None ? "" : LangUtil.getStr(record.desc);

    public static string Times(int count) => $"x{count}";

    public static string Level(int level) => $"{level}级";

    /// <summary>Shows so many of the marks, and hides the others.</summary>
    public static void ShowFirst(IReadOnlyList<SceneObject> marks, int count)
    {
        for (int i = 0; i < marks.Count; i++)
            marks[i].Active = i < count;
    }

    /// <summary>Things of the highest rarity shine, all others don't.</summary>
    public static void Shine(UI_Loop_Anim shine, CollectObj item) => Shine(shine, item.Record.rarity);

    /// <inheritdoc cref="Shine(UI_Loop_Anim, CollectObj)"/>
    public static void Shine(UI_Loop_Anim shine, int rarity)
    {
        shine.Object.Active = rarity == Rarity.Pink;
        if (shine.Object.Active)
            // Pink things shine as red ones would
            shine.ShowRedShine(alsoBehind: true);
    }

    /// <summary>The ring that breaks have earned, in the colour of a rarity; none below green.</summary>
    public static void Ring(UI_Loop_Anim shine, int rarity)
    {
        shine.Object.Active = rarity > Rarity.White;
        if (shine.Object.Active)
            shine.showShine(rarity);
    }

    /// <summary>Explains an item that needn't be the player's.</summary>
    public static void Preview(CollectObj item, int showType = PreviewKind.Reward) =>
        Announce.To(() => Registry.Hud?.showBaseItemInfo(item, showType));

    public static void PreviewOnTap(Component frame, CollectObj item, int showType = PreviewKind.Reward) =>
        frame.OnClick(_ => Preview(item, showType));

    public static void ClosePreview() => Announce.To(() => Registry.Hud?.closeBaseItemInfo());
}
