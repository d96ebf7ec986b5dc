/*
 * Start registers a Shallows with the world if the map's floors hold water, Update plays splashes
 * where it covers the hero, and OnDisable takes it back.
 */
namespace EmberWilds;

/// <summary>Lets water cover the feet of actors who stand in it, and lets it splash while the hero runs.</summary>
public sealed class WadingWater : Component
{
    private const float StepSeconds = 0.27f;

    [PictureName]
    public string Art = "";

    private Shallows? _water;
    private float _nextStepAt;

    protected override void Start()
    {
        if (Object.Find<StepFloors>() is { HasWater: true } floors)
            World.Shallows = _water = new Shallows(
                World.Pictures[Art],
                place => !Registry.IsOnLift && floors.IsWater(place)
            );
    }

    protected override void Update()
    {
        if (_water == null || Clock.Now < _nextStepAt || Registry.Hero is not { } hero)
            return;
        if (!hero.Movement.isMoveing || !_water.Covers(hero.Position))
            return;
        // Only a splash starts the wait, so after a longer dry stretch the first step into water
        // splashes at once.
        _nextStepAt = Clock.Now + StepSeconds;
        World.Effects.Play("wading", hero.Position);
    }

    protected override void OnDisable()
    {
        // Water that something else has registered in the meantime stays.
        if (World.Shallows == _water)
            World.Shallows = null;
    }
}
