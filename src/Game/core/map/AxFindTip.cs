namespace EmberWilds;

/// <summary>Marks the floor line of a thing for those who build the map; the game shows nothing of it.</summary>
public class AxFindTip : Component;
