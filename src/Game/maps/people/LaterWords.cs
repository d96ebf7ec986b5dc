namespace EmberWilds;

/// <summary>Somebody who knows the hero from an earlier difficulty, and greets him in other words.</summary>
public sealed class LaterWords : Component
{
    /// <summary>A key of talks.csv.</summary>
    public string talk = "";

    protected override void Start()
    {
        if (Registry.playerObj?.getCurDifficult() > Difficulty.Normal)
            Object.Get<M_Can_Talk>().talk = talk;
    }
}
