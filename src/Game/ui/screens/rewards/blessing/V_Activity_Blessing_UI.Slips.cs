namespace EmberWilds;

public partial class V_Activity_Blessing_UI
{
    private const float FlightSeconds = 0.3f,
        BetweenSeconds = 0.1f,
        OneSeconds = 0.5f,
        TenSeconds = 1.5f,
        OneSize = 0.9f,
        TenSize = 0.7f,
        UpsideDown = 180;

    /// <summary>The places of ten slips: eight in a ring round the fire, and two in the middle.</summary>
    private static readonly Vector2[] PlacesOfTen =
    [
        new(-88, 96),
        new(0, 128),
        new(85, 96),
        new(125, 0),
        new(85, -98),
        new(0, -118),
        new(-88, -98),
        new(-126, 0),
        new(-43, 0),
        new(40, 0),
    ];

    public UI_BlessingCoreItem oneGachaItem;

    [Count(BlessingDraws.Ten)]
    public UI_BlessingCoreItem[] tenGachaItem;

    public void hideGachaCoreItem()
    {
        _draw++;
        foreach (var slip in tenGachaItem.Prepend(oneGachaItem))
        {
            World.Tweens.Kill(slip.Object);
            (slip.Object.LocalPosition, slip.Object.LocalScale) = (default, default);
            slip.Object.LocalAngle = UpsideDown;
            slip.Object.Active = false;
        }
    }

    private void FlyWithSound(UI_BlessingCoreItem slip, CollectObj item, Vector2 to)
    {
        Audio_Util.Play("player_pickUp_item");
        Fly(slip, item, to, TenSize);
    }

    private void Fly(UI_BlessingCoreItem slip, CollectObj item, Vector2 to, float size)
    {
        slip.Object.Active = true;
        slip.init(item);
        slip.Object.Get<Widget>().SetRestingPlace(to);
        slip.Object.LocalPosition = default;
        World.Tweens.MoveLocal(slip.Object, to, FlightSeconds).Ease(Ease.Linear).InRealTime();
        World.Tweens.Scale(slip.Object, new(size), FlightSeconds).Ease(Ease.Linear).InRealTime();
        World.Tweens.Turn(slip.Object, toDegrees: 0, FlightSeconds).Ease(Ease.Linear).InRealTime();
    }
}
