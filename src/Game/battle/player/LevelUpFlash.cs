namespace EmberWilds;

/// <summary>The glow around the player or a follower, for example when he has reached a new level.</summary>
public static class LevelUpFlash
{
    private const float Seconds = 2;

    public static void Show(SceneObject? effect)
    {
        if (effect == null)
            return;
        effect.Active = true;
        Timeline.Plan(Seconds, () => effect.Active = false);
    }
}
