namespace Duskfable.Engine.Services;

public enum SignInStatus { NotAvailable, Authenticating, Authenticated }
