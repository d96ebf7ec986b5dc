namespace EmberWilds;

/// <summary>Fires firework rockets, each in one of the colours that the player has earned in the new-year event.</summary>
public class Map_Fire_Works : Component
{
    private const float HeardWithin = 5;

    /// <summary>The templates of the fireworks: purple, yellow, red, green, blue and the flower.</summary>
    public SceneObject[] boomArr = [];
    public SceneObject startPos;
    public float checkTime = 3;

    protected override void Start() => checkTime = Util.rndFloat(3, 10);

    protected override void Update()
    {
        if (!Clock.CountDown(ref checkTime))
            return;
        checkTime = Util.rndFloat(5, 15);
        if (Registry.Player?.NewYearEvent is { } feast)
            Fire(Earned(feast));
    }

    private SceneObject[] Earned(NewYearQuestListObj feast)
    {
        bool[] isEarned =
        [
            feast.isPurpleFireWorksOpen,
            feast.isYellowFireWorksOpen,
            feast.isRedFireWorksOpen,
            feast.isGreenFireWorksOpen,
            feast.isBlueFireWorksOpen,
            feast.isFlowerFireWorksOpen,
        ];
        return [.. boomArr.Where((_, colour) => isEarned[colour])];
    }

    private void Fire(SceneObject[] rockets)
    {
        if (rockets.Length == 0)
            return;
        UltimatePool.spawn(rockets[Util.rndInt(0, rockets.Length)], Object)?.Position = startPos.Position;
        if (Util.DistanceToPlayer(startPos.Position) < HeardWithin)
            Audio_Util.Play("fire_works", startPos);
    }
}
