namespace EmberWilds;

/// <summary>The glow behind a reward whose day or level has come.</summary>
public static class RewardGlow
{
    private const float Full = 0.8f;

    /// <summary>So much of it is left where a card, fund or pass has to be bought first.</summary>
    private const float Unbought = 0.15f;

    /// <param name="dot">Shown only while a tap brings the reward, and only then the glow is full.</param>
    public static void Show(SceneObject glow, SceneObject dot, bool isDue, bool isBought)
    {
        glow.Active = isDue;
        dot.Active = isDue && isBought;
        glow.Get<Widget>().Alpha = isBought ? Full : Unbought;
    }
}
