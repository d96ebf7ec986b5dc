namespace EmberWilds.SpaceShooter;

// What floats into the playing field, and random places in it
public sealed partial class Main_Controller
{
    private const float GlideSeconds = 5,
        PickupScale = 0.5f,
        FromBorder = 2;

    /// <param name="buffType">The <see cref="PickupKind"/>.</param>
    public void CreateBuff(int buffType)
    {
        var (name, art) = buffType switch
        {
            PickupKind.Any => ("OneBuff", "space#pick_any"),
            PickupKind.Gift => ("OneBuffDelay", "space#pick_gift"),
            _ => ("OneBuffStatic", "space#pick_gun"),
        };
        if (PlaneUtil.Make("Objects/OneBuff", Field.FoesAndPickups, getRandomRightPos()) is not { } pickup)
            return;
        pickup.Get<Sprite>().Art = art;
        pickup.Name = name;
        GlideIn(pickup);
    }

    public void CreateRing() =>
        PlaneUtil.Make("Objects/Ring", Field.FoesAndPickups, Field.RightCollider.Position);

    /// <summary>Places a pickup that looks like the saw that circles the ship, but gives nothing.</summary>
    public void CreateCrusher() => Place("Objects/Crusher");

    /// <summary>Places a pickup that looks like the shield round the ship, but gives nothing.</summary>
    public void CreateProtective() => Place("Objects/Protective");

    /// <summary>Does nothing: stones fall only where a scene has them.</summary>
    public void CreateStone() { }

    public Vector2 getRandomStonePos() =>
        new(RandomX(), Field.TopBorderCollider.Position.Y + Util.rndFloat(1, 4));

    public Vector2 getRandomRightPos() =>
        new(Field.RightA.Position.X, Util.rndFloat(Field.RightB.Position.Y, Field.RightA.Position.Y));

    public Vector2 getRandomPos() =>
        new(
            RandomX(),
            Util.rndFloat(
                Field.BotBorderCollider.Position.Y + FromBorder,
                Field.TopBorderCollider.Position.Y - FromBorder
            )
        );

    private static float RandomX() =>
        Util.rndFloat(Field.LeftCollider.Position.X + FromBorder, Field.RightCollider.Position.X - FromBorder);

    private void Place([TemplateName] string template)
    {
        if (PlaneUtil.Make(template, Field.FoesAndPickups, getRandomRightPos()) is { } thing)
            GlideIn(thing);
    }

    private void GlideIn(SceneObject thing)
    {
        thing.LocalScale = new(PickupScale);
        World.Tweens.Move(thing, getRandomPos(), GlideSeconds);
    }
}
