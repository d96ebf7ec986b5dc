namespace EmberWilds.KorruEngine;

/// <summary>Actions that follow each other. In each turn a <see cref="KorruAIActionConditionalSet"/> chooses one. If it finds none, its turn is skipped.</summary>
public sealed class KorruAISequence : Component
{
    public enum Loop
    {
        None,
        Forever,
        Limited,
    }

    /// <summary>
    /// The sets, one for each turn. If the list is empty, the sets of the object's children are used. If there are
    /// none, the actions on the sequence's own object are used, each with the <see cref="KorruAIBranch"/> before it as
    /// its condition.
    /// </summary>
    public List<KorruAIActionConditionalSet> actions = [];

    public KorruAIRoutine? aiRoutine;
    public Loop loop;
    public bool isPlaying;

    public int numberOfLoops;

    public int numberOfLoopsLow,
        numberOfLoopsHigh;
    public bool randomizeLoops;

    public bool playSequenceOnAllLoopsComplete;
    public KorruAISequence? loopCompleteSequence;
    public KorruAIAction? currentAction;
    public int actionIndex;

    /// <summary>Counted from 0.</summary>
    public int currentLoop;

    private StepRoutine? _nextRound;

    protected override void Awake()
    {
        if (actions.Count == 0)
            foreach (var child in Object.Children)
                if (child.Find<KorruAIActionConditionalSet>() is { } set)
                    actions.Add(set);
        if (actions.Count == 0)
            foreach (var pair in KorruAIActionConditionalSet.PairsOn(Object).ToArray())
                actions.Add(Object.Add(new KorruAIActionConditionalSet { actions = [pair] }));
        aiRoutine ??= Object.FindInParents<KorruAIRoutine>();
    }

    public void Begin()
    {
        if (aiRoutine != null)
            aiRoutine.aiSequence = this;
        isPlaying = true;
        currentLoop = 0;
        if (randomizeLoops)
            numberOfLoops = KorruMath.RandomInt(numberOfLoopsLow, numberOfLoopsHigh);
        BeginRound();
    }

    private void BeginRound()
    {
        actionIndex = 0;
        PlayCurrentAction();
    }

    public void PlayCurrentAction()
    {
        for (; actionIndex < actions.Count; actionIndex++)
            if (actions[actionIndex].DetermineAction(aiRoutine) is { } action)
            {
                currentAction = action;
                action.aiRoutine = aiRoutine;
                action.Begin();
                return;
            }
        EndRound();
    }

    public void NotifyOfActionEnded(KorruAIAction action)
    {
        if (!isPlaying || action != currentAction)
            return;
        currentAction = null;
        actionIndex++;
        PlayCurrentAction();
    }

    private void EndRound()
    {
        if (loop == Loop.Forever)
        {
            _nextRound?.Stop();
            _nextRound = PhysicsManager.Instance.Routines.Run(this, NextRound());
        }
        else if (loop == Loop.Limited && currentLoop < numberOfLoops - 1)
        {
            currentLoop++;
            BeginRound();
        }
        else
        {
            aiRoutine?.NotifyOfSequenceEnded(this);
            if (loop == Loop.Limited && playSequenceOnAllLoopsComplete && loopCompleteSequence is { } next)
                aiRoutine?.ChangeSequence(next);
        }
    }

    /// <summary>
    /// Begins the next round after a pause of one time step. Without the pause, rounds in which nothing takes time
    /// would follow each other without end, and the game would hang.
    /// </summary>
    private IEnumerator<float> NextRound()
    {
        yield return StepRoutines.NextStep;
        BeginRound();
    }

    public void Stop()
    {
        isPlaying = false;
        actionIndex = 0;
        _nextRound?.Stop();
        currentAction?.End();
    }
}
