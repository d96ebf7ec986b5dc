namespace EmberWilds;

// The orders of pictures that belong to a sorted object
public static partial class Util
{
    public static void updatePlayerHandOrder() => NotBuilt.Yet();
    public static void updateOrderBySort(SortLiveUtil sortLiveUtil, int sortTip) => NotBuilt.Yet();
}
