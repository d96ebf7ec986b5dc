namespace EmberWilds;

/// <summary>The three trains that cross the second boss's arena in turn, as long as the boss lives.</summary>
public class Map_2_boss_train : ChapterEvent
{
    private const int Trains = 3;
    private const float FirstSeconds = 10,
        PeriodSeconds = 5,
        DriveSeconds = 8;

    public SceneObject train_1,
        train_1_start_pos,
        train_1_end_pos,
        train_2,
        train_2_start_pos,
        train_2_end_pos,
        train_3,
        train_3_start_pos,
        train_3_end_pos;

    /// <summary>Switched on with the first train.</summary>
    public SceneObject? warning;

    /// <summary>The number of the next train, from 1.</summary>
    public int idx = 1;

    /// <summary>Seconds until the next train.</summary>
    public float tip = FirstSeconds;
    public bool isStart;

    public void startEvent() => isStart = true;

    public void endEvent() => isStart = false;

    /// <summary>Sends no more trains.</summary>
    public override void reset()
    {
        for (int number = 1; number <= Trains; number++)
        {
            var (train, start, _) = Track(number);
            train.Position = start.Position;
        }
        warning?.Active = false;
        endEvent();
    }

    protected override void PlayerEnters() { }

    protected override void Update()
    {
        if (!isStart || !CountDown(ref tip, PeriodSeconds))
            return;
        var (train, start, end) = Track(idx);
        idx = idx % Trains + 1;
        train.Position = start.Position;
        train.Get<Map_2_train_sound>().startMove();
        Vehicles.Roll(train, end);
        World.Tweens.Move(train, end.Position, DriveSeconds).Ease(Ease.Linear);
        warning?.Active = true;
    }

    private (SceneObject Train, SceneObject Start, SceneObject End) Track(int number) =>
        number switch
        {
            1 => (train_1, train_1_start_pos, train_1_end_pos),
            2 => (train_2, train_2_start_pos, train_2_end_pos),
            _ => (train_3, train_3_start_pos, train_3_end_pos),
        };
}
