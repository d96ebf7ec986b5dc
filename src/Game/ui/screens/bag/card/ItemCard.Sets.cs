namespace EmberWilds;

// The gear set, the slot's advances and the gems' bonuses on a card
public sealed partial class ItemCard
{
    private const int LevelWithoutSetHint = 41;

    /// <summary>Opens the gear set that the piece belongs to.</summary>
    public SceneObject setKey;

    /// <summary>Shows how often the slot was advanced. A tap lists what these advances have brought.</summary>
    public Button stepKey;

    /// <summary>Opens the list of the bonuses that the piece's gems bring together.</summary>
    public Button gemSetKey;

    /// <summary>Shows the lamps of the piece's gear set; beginners also get a hint. A set that does nothing for followers stays dark on a follower's piece, with a note.</summary>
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

    /// <param name="text">The text on the key, with <c>{0}</c> for the step.</param>
    public void ShowStep(string text, int step)
    {
        stepKey.Object.Active = true;
        stepKey.Text = LangUtil.getStr(text, $"{step}");
        stepKey.Caption!.Tint = Util.getColorByEqBreakStep(step);
    }

    /// <summary>Shows the key to the bonuses of the item's gems, in this colour.</summary>
    public void ShowGemSet(Colour colour)
    {
        gemSetKey.Object.Active = true;
        gemSetKey.Caption!.Tint = colour;
    }

    /// <summary>
    /// Returns the colour of the key to the gems' bonuses. It is the colour of a rarity, which rises with the
    /// number of active bonuses.
    /// </summary>
    public static Colour GemSetColour(CollectObj item) =>
        Util.getColor32ByRarity(
            item.ActiveGemAffixes.Count == 0 ? Rarity.White : item.ActiveGemAffixes.Count + Rarity.Green
        );
}
