/*
 * Carries the exception of a failed request to the caller's callback.
 */
namespace EmberWilds;

public sealed class GetResultError(Exception e)
{
    public Exception e = e;
}
