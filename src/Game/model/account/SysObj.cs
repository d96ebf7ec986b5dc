namespace EmberWilds;

/// <summary>Account state record and start-up load.</summary>
public partial class SysObj;
