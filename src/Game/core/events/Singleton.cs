/*
 * Makes the one instance of T on first use; the second null check, under the lock, keeps two
 * threads from making two.
 */
namespace EmberWilds;

public class Singleton<T>
    where T : class, new()
{
    private static volatile T? instance;
    private static readonly object syncRoot = new();

    public static T Instance
    {
        get
        {
            if (instance is { } made)
                return made;
            lock (syncRoot)
                return instance ??= new T();
        }
    }
}
