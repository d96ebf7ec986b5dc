namespace EmberWilds;

/// <summary>Subway train ride.</summary>
public partial class Map_5_subway_train_main : Component;
