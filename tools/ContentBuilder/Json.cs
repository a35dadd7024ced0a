using System.Text.Json;

namespace Wickward.ContentBuilder;

/// <summary>Data files may have comments and trailing commas.</summary>
static class Json
{
    public static readonly JsonDocumentOptions Options = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };
}
