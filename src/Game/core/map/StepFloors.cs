namespace EmberWilds;

/// <summary>Knows what steps sound like on each floor of a map. The content build writes this data.</summary>
public sealed class StepFloors : Component
{
    private const string InWater = "step_water";

    /// <summary>
    /// How far water must reach on all sides of a place before the place counts as water, in world units.
    /// </summary>
    private const float Shore = 0.2f;

    [SoundName]
    public string[] Sounds = [];

    /// <summary>Side of a cell in world units; the first cell lies at 0 0.</summary>
    public float Cell = 1;
    public int Columns;

    /// <summary>
    /// The floors of all cells, from the lowest row up and from left to right, as pairs of numbers.
    /// The first number is an index in <see cref="Sounds"/>, or -1 for plain earth.
    /// The second says how many cells, one after the other, have this floor.
    /// </summary>
    public int[] Runs = [];

    private sbyte[] _cells = [];

    /// <summary>The sound of steps at a place; null on plain earth and beyond the map.</summary>
    public string? SoundAt(Vector2 place)
    {
        int column = (int)MathF.Floor(place.X / Cell),
            cell = (int)MathF.Floor(place.Y / Cell) * Columns + column;
        bool isOutside = column < 0 || column >= Columns || cell < 0 || cell >= _cells.Length;
        return isOutside || _cells[cell] < 0 ? null : Sounds[_cells[cell]];
    }

    public bool HasWater =>
        Array.IndexOf(Sounds, InWater) is >= 0 and var water && _cells.Contains((sbyte)water);

    /// <summary>Whether there is water on all sides of the place.</summary>
    public bool IsWater(Vector2 place) =>
        SoundAt(place + new Vector2(Shore, Shore)) == InWater
        && SoundAt(place + new Vector2(-Shore, Shore)) == InWater
        && SoundAt(place + new Vector2(Shore, -Shore)) == InWater
        && SoundAt(place + new Vector2(-Shore, -Shore)) == InWater;

    protected override void Awake() =>
        _cells = [.. Runs.Chunk(2).SelectMany(run => Enumerable.Repeat((sbyte)run[0], run[1]))];
}
