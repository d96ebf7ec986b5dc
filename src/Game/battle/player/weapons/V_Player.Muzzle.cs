namespace EmberWilds;

public partial class V_Player
{
    /// <summary>How far the picture of a gun goes on beyond the muzzle, in drawing units.</summary>
    private const float EdgeOfPicture = 5;

    private Figure? _gunHand;

    /// <summary>The direction of the barrel. Guns are drawn looking left.</summary>
    public Vector2 BarrelWay => Vector2.TransformNormal(-Vector2.UnitX, Muzzle);

    /// <summary>Where the muzzle is.</summary>
    private Matrix3x2 Muzzle
    {
        get
        {
            var hand = _gunHand ?? Figure;
            var usual = hand.PlaceOf("muzzle");
            var grip = hand.PlaceOf("gun_art");
            if (hand.GivenArt("gun_art") is not { } gun || !Matrix3x2.Invert(grip, out var toGrip))
                return usual;
            float reach = World.Pictures[gun].Pivot.X - EdgeOfPicture,
                height = Vector2.Transform(usual.Translation, toGrip).Y;
            return Matrix3x2.CreateTranslation(-reach, height) * grip;
        }
    }

    public Vector2 getShootPos() => Muzzle.Translation;

    /// <summary>Where a casing starts: on the ground below the gun.</summary>
    public Vector2 getDankePos()
    {
        const float alongTheGun = 0.4f;
        return Position + Vector2.Lerp(Middle.Position, getShootPos(), alongTheGun) - Middle.Position;
    }

    public void updateCurShootPoint(string familyKey) =>
        _gunHand = handBGameObjectDict.GetValueOrDefault(familyKey, _gunHand!);

    /// <summary>
    /// The way from the muzzle to the target. A very near target may lie behind the muzzle, so the way
    /// then begins at the body.
    /// </summary>
    public Vector2 WayOfShot(Vector2 target) => WayOfShot(target, getShootPos());

    private Vector2 WayOfShot(Vector2 target, Vector2 start)
    {
        var fromBody = target - Middle.Position;
        if (fromBody == default)
            return Facing.WayOf(Movement.playerDir);
        return fromBody.Length() < GunInHand.NearLimit ? fromBody : target - start;
    }
}
