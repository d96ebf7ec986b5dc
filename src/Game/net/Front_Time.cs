namespace EmberWilds;

/// <summary>Runs the server's clock on between its answers, and notices a new day.</summary>
public partial class Front_Time : Component;
