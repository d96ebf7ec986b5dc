namespace EmberWilds;

/// <summary>Shows its object only by chance, and never before the player has a shelter.</summary>
public class Rate_Appear : Component
{
    private const int ByRate = 0,
        Rare = 1,
        Rarer = 2,
        Never = 3,
        WhileAdvertsLast = 4,
        Rarest = 5;

    /// <summary><c>cur_type</c> is one of the constants above.</summary>
    public int appearRate,
        cur_type;

    /// <summary>Whether only visitors of the shelter can find the object.</summary>
    public bool isInOtherBaseAppear;

    protected override void Start()
    {
        bool mayAppear =
            Registry.Player is { OwnsShelter: true } && (!isInOtherBaseAppear || Registry.IsVisiting);
        if (!mayAppear || !Wins(Util.rndInt(1, 100)))
            Object.Active = false;
    }

    private bool Wins(int draw) =>
        cur_type switch
        {
            ByRate => draw <= appearRate,
            Rare => draw <= 7,
            Rarer => draw <= 4,
            Never => false,
            WhileAdvertsLast => Registry.Account.VisitedTelevisionAdvertsLeft > 0,
            Rarest => draw <= 1,
            _ => true,
        };
}
