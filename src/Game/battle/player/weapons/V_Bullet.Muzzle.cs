namespace EmberWilds;

// A gun may reach through a wall or past a monster: the way from the body to the muzzle counts, too
public partial class V_Bullet
{
    private static readonly List<RayHit> Hits = [];

    /// <summary>Where a shot sets out: at the muzzle, or at the body of who stands so close to a wall that his gun reaches into it.</summary>
    public static Vector2 StartOf(Vector2 body, Vector2 muzzle)
    {
        var stretch = muzzle - body;
        World.Current.Contacts.AllHits(body, stretch, Hits, partnersOf: "player_attack", stretch.Length());
        return Hits.Exists(static hit => IsWall(hit.Collider)) ? body : muzzle;
    }

    /// <summary>After <see cref="shoot"/>: a muzzle may reach through a wall or past a monster, so the way from the body to it counts too.</summary>
    public void HitUpToMuzzle(Vector2 body)
    {
        if (_flight.Speed == 0)
            return;
        box.ComesFrom = body;
        var stretch = Position - body;
        World.Contacts.AllHits(body, stretch, Hits, partnersOf: box.Layer, stretch.Length());
        foreach (var hit in Hits)
        {
            if (!IsWall(hit.Collider))
                continue;
            shootStartPos = body;
            MeetWall(hit.Collider);
            return;
        }
    }
}
