namespace EmberWilds;

/// <summary>
/// The card that explains an item. <see cref="Begin"/> leaves only its head, each other call adds a section,
/// and <see cref="Finish"/> makes it as high as these need.
/// </summary>
public sealed class ItemCard : Component
{
    /// <summary>What the smallest screen has room for.</summary>
    private const float MostHeight = 560;
    private const float Gap = 7,
        TightGap = 3;
    private const int LevelWithoutSetHint = 41;

    /// <summary>The colour of a value that is better than the worn piece's.</summary>
    public static readonly Colour Better = Colour.Parse("44FF45");

    /// <summary>The colour of a value that is worse than the worn piece's.</summary>
    public static readonly Colour Worse = Colour.Parse("FF6A62");

    public Flow body;
    public Image wash,
        frame,
        icon,
        skin;
    public Puppet figure;
    public ItemPlace home;

    /// <summary>Red, round the picture of a pink stone or gem.</summary>
    public UI_Loop_Anim shine;

    public Label title,
        count,
        quality,
        level,
        description,
        trait,
        setName;

    /// <summary>What kind of thing it is.</summary>
    public Label sort;

    public SceneObject lockMark,
        starRow,
        skinStage,
        statBlock,
        divider,
        lineBlock,
        setHint,
        linkRow,
        socketRow;

    /// <summary>Tells that all values of a pink pet are the highest there are.</summary>
    public SceneObject pinkPetTip;

    /// <summary>Opens the gear set that the piece belongs to.</summary>
    public SceneObject setKey;

    /// <summary>Tells how often the slot was advanced, and opens what that has brought.</summary>
    public Button stepKey;

    /// <summary>Opens the bonuses that the set of its gems wakes.</summary>
    public Button gemSetKey;

    [Count(5)]
    public SceneObject[] stars,
        lamps,
        blinkingLamps;

    [Count(2)]
    public SceneObject[] effectBoxes;

    [Count(2)]
    public Label[] effects;

    [Count(7)]
    public ItemCardStat[] stats;

    public ItemCardGun gun;

    [Count(10)]
    public Label[] lines;

    [Count(2)]
    public ItemSocket[] stones;

    [Count(3)]
    public ItemSocket[] gems;

    private readonly List<ItemLine> _written = [];

    public float Height => Object.Get<Widget>().Height;

    /// <summary>All that the card says of the item's values and effects.</summary>
    public IReadOnlyList<ItemLine> Written => _written;

    /// <summary>Clears the card, and shows the picture, name and count of this item.</summary>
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
        ShowStars(Math.Max(item.StarsOfAccessory, item.StarsOfCore));
        _written.Clear();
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
        Show(description, text == Noted.None ? "" : text);
        description.Tint = colour;
    }

    public void ShowTrait(string text) => Show(trait, text);

    public void ShowSkin(int number)
    {
        skinStage.Active = true;
        skin.Art = ItemPictures.Skin(number);
        (skin.Object.Active, figure.Kind) = (true, "");
    }

    /// <param name="companion">A pet or a follower.</param>
    public void ShowFigure(GDEItemRootData companion)
    {
        skinStage.Active = true;
        skin.Object.Active = false;
        figure.Kind = companion.type == ItemKind.Pet ? Doll.PetFigure(companion) : companion.Key;
    }

    /// <summary>For a thing of which there is little to say.</summary>
    public void ShowHome(CollectObj item)
    {
        home.Object.Active = true;
        home.Show(item, item.count);
    }

    /// <summary>What a body tool or kit does when it is used, and all the time.</summary>
    public void ShowEffects(GDEBodyToolRootData tool)
    {
        string[] texts = [tool.desc1, tool.desc2];
        for (int i = 0; i < texts.Length; i++)
        {
            effectBoxes[i].Active = texts[i] is not ("" or Noted.None);
            effects[i].Text = texts[i];
        }
    }

    /// <summary>Nothing for a blade, or for anything but a weapon.</summary>
    public void ShowGun(CollectObj item, CollectObj? worn)
    {
        if (
            item.Record.type != ItemKind.Weapon
            || item.EquipRecord is not { type: not EquipType.Melee } record
        )
            return;
        gun.Object.Active = true;
        gun.Show(record, worn?.EquipRecord);
    }

    /// <summary>Adds lines, which come up with <see cref="Finish"/>.</summary>
    public void Write(IEnumerable<ItemLine> more) => _written.AddRange(more);

    /// <summary>The lamps of its gear set; beginners also get a hint.</summary>
    public void ShowSet(CollectObj piece, SetLamp[] lit, int playerLevel)
    {
        setKey.Active = true;
        setName.Text = piece.GearSetRecord!.name;
        setHint.Active = playerLevel < LevelWithoutSetHint;
        for (int i = 0; i < lamps.Length; i++)
        {
            lamps[i].Active = lit[i] == SetLamp.Lit;
            blinkingLamps[i].Active = lit[i] == SetLamp.Blinks;
        }
    }

    /// <param name="text">With a place for the step.</param>
    public void ShowStep(string text, int step)
    {
        stepKey.Object.Active = true;
        stepKey.Text = LangUtil.getStr(text, $"{step}");
        stepKey.Caption!.Tint = Util.getColorByEqBreakStep(step);
    }

    /// <summary>The key to the bonuses of its gems, in that colour.</summary>
    public void ShowGemSet(Colour colour)
    {
        gemSetKey.Object.Active = true;
        gemSetKey.Caption!.Tint = colour;
    }

    /// <summary>The more bonuses the gems have woken, the rarer the colour.</summary>
    public static Colour GemSetColour(CollectObj item) =>
        Util.getColor32ByRarity(
            item.ActiveGemAffixes.Count == 0 ? Rarity.White : item.ActiveGemAffixes.Count + Rarity.Green
        );

    /// <summary>A card that would leave the screen first closes up, and then lets its long lines run sideways.</summary>
    public void Finish()
    {
        ShowWritten();
        linkRow.Active = stepKey.Object.Active || gemSetKey.Object.Active;
        socketRow.Active = stones.Concat(gems).Any(socket => socket.Object.Active);
        Arrange(Gap, mostLines: 0);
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

    /// <summary>The values of a piece that has just been identified come up one after the other.</summary>
    public void Reveal()
    {
        const float Apart = 0.08f;
        Audio_Util.Play("level_up");
        Widget[] rows = [quality, .. stats.Select(stat => stat.Object.Get<Widget>()), .. lines];
        foreach (var (index, row) in rows.Where(row => row.Object.Active).Index())
            World.Interface.Motions.ShowGain(row, index * Apart);
    }

    private void ShowWritten()
    {
        StatLine[] values = [.. _written.OfType<StatLine>()];
        ItemLine[] texts = [.. _written.Where(line => line is not StatLine)];
        bool isCompared = values.Any(value => value.Difference.Length > 0);
        for (int i = 0; i < stats.Length; i++)
        {
            stats[i].Object.Active = i < values.Length;
            if (i < values.Length)
                stats[i].Show(values[i], isCompared);
        }
        for (int i = 0; i < lines.Length; i++)
        {
            lines[i].Object.Active = i < texts.Length;
            if (i >= texts.Length)
                continue;
            (lines[i].Text, lines[i].Tint) = (texts[i].Text, texts[i].Colour);
            lines[i].Object.Child("bullet")!.Get<Image>().Tint = texts[i].Colour;
        }
        statBlock.Active = values.Length > 0;
        lineBlock.Active = texts.Length > 0;
        divider.Active = lineBlock.Active && (statBlock.Active || description.Object.Active);
    }

    /// <param name="mostLines">Of each text; 0 = as many as it needs.</param>
    private void Arrange(float gap, int mostLines)
    {
        body.Gap = gap;
        foreach (var line in lines)
            line.MostLines = mostLines;
        body.Arrange();
    }

    private static void Show(Label label, string text)
    {
        label.Text = text;
        label.Object.Active = text.Length > 0;
    }
}
