namespace EmberWilds;

/// <summary>
/// Guards windows that ask the server before they open. If the player has gone to another map when the answer comes, the
/// window stays closed.
/// </summary>
public static class OnSameMap
{
    private static int? Map => Registry.Player?.getCurMapId();

    public static Action Call(Action open)
    {
        int? map = Map;
        return () =>
        {
            if (Map == map && !Registry.IsMapChanging)
                open();
        };
    }

    public static Action<T> Call<T>(Action<T> hear)
    {
        int? map = Map;
        return answer =>
        {
            if (Map == map && !Registry.IsMapChanging)
                hear(answer);
        };
    }
}
