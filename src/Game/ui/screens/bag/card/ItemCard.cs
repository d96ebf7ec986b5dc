/*
 * Turns an item into a card whose sections share one kind of state: whether their objects are
 * active. Begin hides the optional sections, the Show methods and Describe switch on what the item
 * needs, and Finish reads those flags to decide on the surrounding rows and the height. The same
 * card can therefore be used for item after item, as long as each round starts with Begin and ends
 * with Finish.
 */
namespace EmberWilds;

/// <summary>
/// The card that explains an item. <see cref="Begin"/> writes the card's head and clears the rest, each other call
/// adds a section, and <see cref="Finish"/> makes the card as high as its sections need.
/// </summary>
public sealed partial class ItemCard : Component
{
    /// <summary>The greatest height of a card that fits on the smallest screen.</summary>
    private const float MostHeight = 560;

    public static readonly Colour Better = Colour.Parse("44FF45");
    public static readonly Colour Worse = Colour.Parse("FF6A62");

    public Flow body;
    public Image wash,
        frame,
        icon,
        skin;

    public UI_Loop_Anim shine;

    public Label title,
        count,
        quality,
        level,
        description,
        trait,
        setName,
        setHint;

    public Label sort;

    public SceneObject lockMark,
        starRow,
        skinStage,
        statBlock,
        divider,
        lineBlock,
        linkRow,
        socketRow;

    public SceneObject pinkPetTip;

    [Count(5)]
    public SceneObject[] stars,
        lamps,
        blinkingLamps;

    [Count(2)]
    public SceneObject[] effectBoxes;

    [Count(2)]
    public Label[] effects;

    [Count(2)]
    public ItemSocket[] stones;

    [Count(3)]
    public ItemSocket[] gems;

    /// <summary>
    /// Fits the current sections only once Finish has run, since that is where the height is set.
    /// </summary>
    public float Height => Object.Get<Widget>().Height;

    public void Begin(CollectObj item, string name, string countText)
    {
        var record = item.Record;
        var colour = Util.getColor32ByRarity(record.rarity);
        frame.Art = ItemPictures.BagFrame(record.rarity);
        icon.Art = record.type == ItemKind.MechPart ? Util.getJiJiaImgStr(item) : ItemPictures.Icon(item);
        (title.Text, title.Tint, wash.Tint) = (name, colour, colour);
        sort.Text = LangUtil.getStr(ItemTitles.KindText(item));
        count.Text = countText;
        lockMark.Active = item.IsLocked;
        quality.Tint = colour;
        ShowQuality(ItemTitles.Quality(item));
        ShowLevel(text: "", Colour.White);
        // One star row serves accessories and cores alike, so the larger of the two counts is
        // shown; 0 hides the row.
        ShowStars(Math.Max(item.StarsOfAccessory, item.StarsOfCore));
        _written.Clear();
        // Lists what would otherwise stay visible from the previous item. The link, socket, value
        // and line blocks are absent because Finish works them out again.
        Component[] sections = [shine, home, description, trait, gun, stepKey, gemSetKey, .. stones, .. gems];
        foreach (
            var section in sections
                .Select(s => s.Object)
                .Concat([skinStage, pinkPetTip, setKey, .. effectBoxes])
        )
            section.Active = false;
    }

    public void ShowQuality(string word) => Show(quality, LangUtil.getStr(word));

    public void ShowLevel(string text, Colour colour) => (level.Text, level.Tint) = (text, colour);

    public void ShowStars(int number)
    {
        starRow.Active = number > 0;
        ItemSlot.ShowFirst(stars, number);
    }

    public void Describe(string text, Colour colour)
    {
        // Noted.None counts as no text, and Show hides a label whose text is empty.
        Show(description, text == Noted.None ? "" : text);
        description.Tint = colour;
    }

    public void ShowTrait(string text) => Show(trait, text);

    /// <summary>Shows what a body tool or kit does when it is used, and what it does all the time.</summary>
    public void ShowEffects(GDEBodyToolRootData tool)
    {
        string[] texts = [tool.desc1, tool.desc2];
        for (int i = 0; i < texts.Length; i++)
        {
            effectBoxes[i].Active = texts[i] is not ("" or Noted.None);
            effects[i].Text = texts[i];
        }
    }

    /// <summary>Makes the card as high as its sections need.</summary>
    public void Finish()
    {
        // Has to come before the first Arrange, because it decides which rows are active and so
        // how high the body is.
        ShowWritten();
        linkRow.Active = stepKey.Object.Active || gemSetKey.Object.Active;
        socketRow.Active = stones.Concat(gems).Any(socket => socket.Object.Active);
        Arrange(Gap, mostLines: 0);
        // Space is won in steps, each measured again before the next is tried: first the pictures
        // go, then the description and the wide gaps, and last each line is cut to one row. A body
        // of 600 that loses an 80 high picture comes to 520, below 560, and keeps its description.
        if (body.Height > MostHeight)
        {
            skinStage.Active = home.Object.Active = false;
            Arrange(Gap, mostLines: 0);
        }
        if (body.Height > MostHeight)
        {
            description.Object.Active = divider.Active = false;
            Arrange(TightGap, mostLines: 0);
        }
        if (body.Height > MostHeight)
            Arrange(TightGap, mostLines: 1);
        var card = Object.Get<Widget>();
        card.Place = card.Place! with { Height = body.Height };
        card.Arrange();
    }

    private static void Show(Label label, string text)
    {
        label.Text = text;
        label.Object.Active = text.Length > 0;
    }
}
