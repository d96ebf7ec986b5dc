/*
 * Steers a pet towards a point behind the hero, opposite to where he looks. Update sets or clears
 * the path first and then picks the clip from whether a path is left, so the picture follows the
 * agent.
 */
namespace EmberWilds.Showcase;

/// <summary>The hero's fox: keeps behind him, out of the line of fire, and catches up when he runs ahead.</summary>
public sealed class ShowcaseFox : Component
{
    private const float Behind = 0.75f,
        Near = 0.12f,
        Far = 0.6f,
        Speed = 3;

    private Figure _figure;
    private PathAgent _agent;
    private float _nextPath;

    protected override void Awake()
    {
        Object.Add(new GroundLine());
        _figure = Object.Add(new Figure { Kind = "pet_13", Layer = "live_idx" });
        _agent = Object.Add(new PathAgent { MaxSpeed = Speed, AvoidRadius = 0 });
    }

    protected override void Update()
    {
        var hero = ShowcaseFight.Of(World).Hero;
        var place = hero.Position - Vector2.Normalize(hero.Look) * Behind;
        float away = Vector2.Distance(place, Position);
        // Between Near and Far it carries on as it was, which keeps it from starting and stopping
        // at every small step of the hero. A new path is asked for at most every 0.3 seconds.
        if (away > Far && Clock.Now >= _nextPath)
        {
            _nextPath = Clock.Now + 0.3f;
            _agent.SetDestination(place);
        }
        else if (away < Near)
            _agent.ClearPath();
        _figure.Play(_agent.HasPath ? "move" : "idle");
        if (_agent.HasPath)
        {
            // Sets the pace of the clip for walking; standing puts it back to 1 below.
            _figure.WalkAt(Speed);
            _figure.FlipX = _agent.Direction.X > 0;
        }
        else
            _figure.Speed = 1;
    }
}
