namespace EmberWilds;

// A gun may reach through a wall or past a monster
public partial class V_Bullet
{
    private static readonly List<RayHit> Hits = [];

    /// <summary>The place where a shot starts: the muzzle, or the body if the gun reaches into a wall.</summary>
    public static Vector2 StartOf(Vector2 body, Vector2 muzzle)
    {
        var stretch = muzzle - body;
        World.Current.Contacts.AllHits(body, stretch, Hits, partnersOf: "player_attack", stretch.Length());
        return Hits.Exists(static hit => IsWall(hit.Collider)) ? body : muzzle;
    }

    /// <summary>Hits what lies between the shooter's body and the muzzle. Call it after <see cref="shoot"/>.</summary>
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
