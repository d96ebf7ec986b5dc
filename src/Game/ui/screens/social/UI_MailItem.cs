namespace EmberWilds;

/// <summary>Row of a list: mail window.</summary>
public partial class UI_MailItem : Component;
