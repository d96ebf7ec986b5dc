namespace EmberWilds;

/// <summary>A row of hazards that act by a pattern, step after step, once the player has entered their zone.</summary>
public abstract class HazardGroup : ChapterEvent
{
    // Each step lists the hazards that act together, counted from 1, row after row
    private static readonly int[][] TwoRowsOfThree = Abreast(rows: 2, length: 3),
        TwoRowsOfFour = Abreast(rows: 2, length: 4),
        TwoRowsOfFive = Abreast(rows: 2, length: 5),
        TwoRowsOfSix = Abreast(rows: 2, length: 6),
        TwoRowsOfSeven = Abreast(rows: 2, length: 7),
        ThreeRowsOfSix = Abreast(rows: 3, length: 6);

    protected static readonly int[][] RowOfFivePattern = Abreast(rows: 1, length: 5);

    /// <summary>
    /// Values of <see cref="attackType"/> for patterns with a single row. With <c>OneRow</c>, the row's length
    /// depends on the kind of hazard.
    /// </summary>
    protected const int OneRow = 7,
        RowOfFive = 8;

    public int attackType = 1;
    public float stopTime;
    public bool isEventStart;

    /// <summary>The step that comes next, counted from 0.</summary>
    public int curActionIdx;

    public float checkTimeTip;

    protected int[][] Pattern { get; private set; } = [];

    /// <summary>The number of the last step, counted from 0.</summary>
    protected int LastStep => Pattern.Length - 1;

    public virtual void startEvent() => isEventStart = true;

    public override void reset()
    {
        isEventStart = false;
        curActionIdx = 0;
        checkTimeTip = 0;
    }

    /// <summary>
    /// Makes a pattern in which the first hazards of all rows act together, then all second ones, and so on.
    /// </summary>
    protected static int[][] Abreast(int rows, int length) =>
        [
            .. Enumerable
                .Range(1, length)
                .Select(step => Enumerable.Range(0, rows).Select(row => step + row * length).ToArray()),
        ];

    protected static int[][] OfSeveralRows(int number) =>
        number switch
        {
            2 => TwoRowsOfFive,
            3 => TwoRowsOfSix,
            4 => ThreeRowsOfSix,
            5 => TwoRowsOfFour,
            6 => TwoRowsOfSeven,
            _ => TwoRowsOfThree,
        };

    protected abstract int[][] PickPattern();

    protected abstract void Act(int index);

    protected abstract float MoveOn();

    protected virtual bool Waits() => false;

    protected override void Awake() => Pattern = PickPattern();

    protected override void Start() => reset();

    protected override void PlayerEnters() => startEvent();

    /// <summary>Takes the next step when it is due.</summary>
    protected override void Update()
    {
        if (!isEventStart || Registry.IsPlayerDead || Clock.Scale == 0 || Waits())
            return;
        checkTimeTip -= Clock.RealDelta;
        if (checkTimeTip > 0)
            return;
        foreach (int number in Pattern[curActionIdx])
            Act(number - 1);
        checkTimeTip = MoveOn();
    }
}
