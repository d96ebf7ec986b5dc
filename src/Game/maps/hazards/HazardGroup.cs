namespace EmberWilds;

/// <summary>A row of hazards that act by a pattern, step after step, once the player has entered its zone.</summary>
public abstract class HazardGroup : ChapterEvent
{
    // A step names the hazards that act together, counted from 1. Rows follow each other in the group's list.
    private static readonly int[][] TwoRowsOfThree = Abreast(rows: 2, length: 3),
        TwoRowsOfFour = Abreast(rows: 2, length: 4),
        TwoRowsOfFive = Abreast(rows: 2, length: 5),
        TwoRowsOfSix = Abreast(rows: 2, length: 6),
        TwoRowsOfSeven = Abreast(rows: 2, length: 7),
        ThreeRowsOfSix = Abreast(rows: 3, length: 6);

    /// <summary>Five hazards that act one after the other.</summary>
    protected static readonly int[][] RowOfFivePattern = Abreast(rows: 1, length: 5);

    /// <summary>The patterns of a single row. How long the first one is depends on the hazard.</summary>
    protected const int OneRow = 7,
        RowOfFive = 8;

    /// <summary>The number of the pattern.</summary>
    public int attackType = 1;

    /// <summary>Seconds for which a hazard that has acted stays so.</summary>
    public float stopTime;

    /// <summary>The player has come, and they act.</summary>
    public bool isEventStart;

    /// <summary>The next step.</summary>
    public int curActionIdx;

    /// <summary>Seconds until the next step.</summary>
    public float checkTimeTip;

    /// <summary>The running pattern's steps, each with its hazards.</summary>
    protected int[][] Pattern { get; private set; } = [];

    /// <summary>The number of the pattern's last step, from 0.</summary>
    protected int LastStep => Pattern.Length - 1;

    public virtual void startEvent() => isEventStart = true;

    public override void reset()
    {
        isEventStart = false;
        curActionIdx = 0;
        checkTimeTip = 0;
    }

    /// <summary>A pattern in which the hazards of all rows at one place act together, place after place.</summary>
    protected static int[][] Abreast(int rows, int length) =>
        [
            .. Enumerable
                .Range(1, length)
                .Select(step => Enumerable.Range(0, rows).Select(row => step + row * length).ToArray()),
        ];

    /// <summary>The patterns of several rows; the first for a number that names none.</summary>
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

    /// <summary>Chooses the next step and returns the seconds until it.</summary>
    protected abstract float MoveOn();

    /// <summary>Asked in every frame in which the group runs; true holds the countdown.</summary>
    protected virtual bool Waits() => false;

    protected override void Awake() => Pattern = PickPattern();

    protected override void Start() => reset();

    protected override void PlayerEnters() => startEvent();

    /// <summary>No step is taken in a pause: all hazards would be out together afterwards.</summary>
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
