namespace EmberWilds;

/// <summary>An additional zone of a talk point.</summary>
public class M_Can_Talk_Children : PlayerZone
{
    public M_Can_Talk m_Can_Talk;

    protected override void PlayerEnters() => m_Can_Talk.Enter();

    protected override void PlayerLeaves() => m_Can_Talk.Leave();
}
