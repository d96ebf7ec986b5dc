namespace EmberWilds;

/// <summary>Walks an ally after the player, or to what he is after. Each kind of ally has its own.</summary>
public abstract class MonsterFollow<TAlly> : WalkerMovement<TAlly>
    where TAlly : Walker
{
    /// <summary>The player is dead, or a story holds everybody.</summary>
    protected static bool IsAllStill => MyGameGolbal.isGameOver || MyGameGolbal.isGuide > 0;

    protected static Vector2 HerosFeet => MyGameGolbal.playerViewJs!.getFootPos();

    /// <summary>He sets out when he is further than <paramref name="far"/> and stops within <paramref name="near"/>; in between he does as before.</summary>
    /// <param name="isBack">He has just finished something else, and stops anywhere within <paramref name="far"/>.</param>
    protected void KeepUp(Vector2 leader, float near, float far, bool isBack = false)
    {
        float distance = DistanceTo(leader);
        if (distance > far)
            WalkTo(leader);
        else if (distance <= near || isBack)
            Rest();
    }
}
