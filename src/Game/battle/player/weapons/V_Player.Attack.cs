namespace EmberWilds;

// How the character attacks
public partial class V_Player
{
    /// <summary>Asks for the next attack; false while the last one isn't over.</summary>
    public bool CheckAttack() => NotBuilt.Yet<bool>();
}
