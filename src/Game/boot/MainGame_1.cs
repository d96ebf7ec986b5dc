namespace EmberWilds;

/// <summary>Title scene login flow.</summary>
public partial class MainGame_1 : Component;
