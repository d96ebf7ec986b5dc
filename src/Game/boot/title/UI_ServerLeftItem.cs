namespace EmberWilds;

/// <summary>A tab of the server list: ten servers, or those on which the player has a role.</summary>
public partial class UI_ServerLeftItem : Component
{
    public Label step_name_lbl;
}
