namespace EmberWilds;

/// <summary>Marks the floor line of a thing for those who build the map.</summary>
public class AxFindTip : Component;
