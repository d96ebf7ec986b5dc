namespace EmberWilds;

/// <summary>Walks an ally after the player, or to the ally's own target.</summary>
public abstract class MonsterFollow<TAlly> : WalkerMovement<TAlly>
    where TAlly : Walker
{
    protected static bool MustAllRest => Registry.IsPlayerDead || Guide.Leads(Registry.InControl);

    protected static Vector2 HerosFeet => Registry.Hero.getFootPos();

    /// <summary>How far beside the hero an ally goes so as not to hide him, in world units.</summary>
    private const float AtHisSide = 0.7f;

    protected override void OnAwake()
    {
        base.OnAwake();
        pathAgent.WalksThrough = Registry.Hero?.Object.Get<PathAgent>();
    }

    /// <summary>
    /// Keeps the ally near somebody. The ally sets out when he is further away than <paramref name="startsBeyond"/>,
    /// and stops within <paramref name="stopsWithin"/>.
    /// </summary>
    /// <param name="wasBusy">Whether the ally has just finished something else.</param>
    protected void KeepUp(Vector2 leader, float stopsWithin, float startsBeyond, bool wasBusy = false)
    {
        float distance = DistanceTo(leader);
        if (distance > startsBeyond)
            WalkTo(leader);
        else if (RoomBesideHero() is { } room)
            WalkTo(room);
        else if (distance <= stopsWithin || wasBusy)
            Rest();
    }

    /// <summary>Where the ally can step aside when he hides the hero; null when there is no need or no room.</summary>
    private Vector2? RoomBesideHero()
    {
        if (!Me.HidesHero)
            return null;
        var (hero, feet) = (HerosFeet, Me.Feet.Position);
        float side = feet.X < hero.X ? -AtHisSide : AtHisSide;
        foreach (float x in (ReadOnlySpan<float>)[side, -side])
        {
            var room = new Vector2(hero.X + x, feet.Y);
            if (Object.World.Paths.IsWalkable(room))
                return room;
        }
        return null;
    }
}
