namespace EmberWilds;

// The parts of an item's card about its gear set, the upgrades of its slot and the bonuses of its gems
public sealed partial class ItemCard
{
    private const int LevelWithoutSetHint = 41;

    /// <summary>The button that opens the window of the gear set to which the piece belongs.</summary>
    public SceneObject setKey;

    /// <summary>
    /// The button that shows the tier of the item's slot. A tap lists what the upgrades of the slot have brought.
    /// </summary>
    public Button stepKey;

    /// <summary>The button that opens the list of the bonuses for three gems in the piece.</summary>
    public Button gemSetKey;

    /// <summary>
    /// Shows one lamp for each piece of the gear set. Beginners are also told that a tap shows the
    /// set. When the set does nothing for the follower who gets the piece, all lamps stay dark and a note says why.
    /// </summary>
    public void ShowSet(CollectObj piece, SetLamp[] lit, int playerLevel)
    {
        bool isIdle = Wearer.IsForFollower(piece) && Idle.IsSetFor(Wearer.LastViewedFollower, piece.GearSet);
        setKey.Active = true;
        setName.Text = piece.GearSetRecord!.name;
        setHint.Text = LangUtil.getStr(isIdle ? Idle.NotForFollowers : "点击查看套装");
        setHint.Object.Active = isIdle || playerLevel < LevelWithoutSetHint;
        for (int i = 0; i < lamps.Length; i++)
        {
            lamps[i].Active = !isIdle && lit[i] == SetLamp.Lit;
            blinkingLamps[i].Active = !isIdle && lit[i] == SetLamp.Blinks;
        }
    }

    /// <param name="text">The text on the button; <c>{0}</c> stands for the tier.</param>
    public void ShowStep(string text, int step)
    {
        stepKey.Object.Active = true;
        stepKey.Text = LangUtil.getStr(text, $"{step}");
        stepKey.Caption!.Tint = Util.getColorByEqBreakStep(step);
    }

    /// <summary>Shows the button that opens the bonuses of the item's gems, with its text in this colour.</summary>
    public void ShowGemSet(Colour colour)
    {
        gemSetKey.Object.Active = true;
        gemSetKey.Caption!.Tint = colour;
    }

    /// <summary>
    /// Returns the colour for the button that opens the gems' bonuses. It is the colour of a rarity: the more bonuses
    /// are active, the higher the rarity.
    /// </summary>
    public static Colour GemSetColour(CollectObj item) =>
        Util.getColor32ByRarity(
            item.ActiveGemAffixes.Count == 0 ? Rarity.White : item.ActiveGemAffixes.Count + Rarity.Green
        );
}
